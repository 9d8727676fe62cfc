// The only door to the stream library: its index would load every operator at start.
export { BehaviorSubject } from "rxjs/internal/BehaviorSubject";
export { firstValueFrom } from "rxjs/internal/firstValueFrom";
export { Observable } from "rxjs/internal/Observable";
export { combineLatest } from "rxjs/internal/observable/combineLatest";
export { from } from "rxjs/internal/observable/from";
export { interval } from "rxjs/internal/observable/interval";
export { merge } from "rxjs/internal/observable/merge";
export { of } from "rxjs/internal/observable/of";
export { distinctUntilChanged } from "rxjs/internal/operators/distinctUntilChanged";
export { filter } from "rxjs/internal/operators/filter";
export { map } from "rxjs/internal/operators/map";
export { take } from "rxjs/internal/operators/take";
export { ReplaySubject } from "rxjs/internal/ReplaySubject";
export { Subject } from "rxjs/internal/Subject";
export { Subscription } from "rxjs/internal/Subscription";
