/*
 * Advances calls, tweens and clips tick by tick on a time of the clock's own, which stops while
 * `stands` returns true. Work becomes an `Item` in the list of the shared `State`; handles to it
 * are weak. A turn runs the items in the order of adding, then sweeps out those that have ended.
 * Cancelling or purging within a turn only marks items, so that handlers may do it. Tweens also
 * share the per-thread list `moving`, through which a new one takes properties from older ones,
 * even on other clocks.
 */
#include "engine/motion/Clock.h"

#include "engine/display/Clip.h"

#include <algorithm>
#include <cassert>
#include <vector>

struct Clock::Item {
    enum Kind { call, tween, clip } kind;
    Node* node = nullptr;  // the node that the item moves
    bool over = false;
    std::shared_ptr<const Scope::Life> life = nullptr;  // the lifeline that the scope had when the item was added

    explicit Item(Kind kind, Node* node = nullptr) : kind(kind), node(node) {}
    virtual ~Item() = default;
    virtual void run(std::int64_t now) = 0;
    // The item keeps the lifeline it was added with, so a scope that is renewed later doesn't
    // revive it. `life` isn't null for items in the list, since `add` refuses an item without one.
    bool ended() const { return over || !life->open; }
};

// The ticker's callback shares ownership of this, so it outlasts a `Clock` that one of its own
// calls destroys, and the running loop can finish.
struct Clock::State {
    Scope::Tie scope;
    std::function<bool()> stands;
    Ticker& ticker = Ticker::current();
    std::int64_t ticksStood = 0;  // ticks in which the clock stood still
    std::vector<std::shared_ptr<Item>> items = {};
    bool running = false, gone = false;

    std::int64_t now() const { return ticker.now() - ticksStood; }

    void turn() {
        if (stands && stands()) {
            ++ticksStood;
            return;
        }
        // While this is set, `end` only marks items. Erasing them would shift the indices that the
        // loop below has yet to visit.
        running = true;
        // Items that are added during this loop first run in the next tick.
        for (std::size_t i = 0, count = items.size(); i < count; ++i)
            if (!items[i]->ended()) items[i]->run(now());
        sweep();
    }

    // Ended items are destroyed only after the list is complete again: the destructor of something that an item holds
    // may end other items, or the clock itself.
    void sweep() {
        // Goes out of scope after `running` is reset, so a purge from an item's destructor can
        // start a sweep of its own on the finished list.
        std::vector<std::shared_ptr<Item>> dying;
        std::erase_if(items, [&](const auto& item) { return item->ended() && (dying.push_back(item), true); });
        running = false;
    }

    template <class Which>
    void end(Which which) {
        for (const auto& item : items) item->over = item->over || which(*item);
        if (!running) sweep();
    }

    // A closed scope gives no lifeline: the item is dropped, and the caller gets an empty handle,
    // which acts like that of an ended item.
    std::weak_ptr<Item> add(std::shared_ptr<Item> item) {
        item->life = scope.lifeline();
        if (!item->life) return {};
        items.push_back(item);
        return item;
    }
};

Clock::Clock(Scope& scope, std::function<bool()> stands) : state(new State{Scope::Tie(scope), std::move(stands)}) {
    state->ticker.every(Ticker::Phase::clock, [state = state] {
        if (!state->gone) state->turn();
        return !state->gone;
    });
}

Clock::~Clock() {
    state->gone = true;
    purge();
}

void Clock::purge() {
    state->end([](const Item&) { return true; });
}

// ---- delayed calls

struct Clock::CallItem : Item {
    Fn fn;
    std::int64_t due;
    int period, callsLeft;  // `callsLeft` 0: no end

    CallItem(Fn fn, std::int64_t now, int period, int times)
        : Item(call), fn(std::move(fn)), due(now + period), period(period), callsLeft(times) {}

    void run(std::int64_t now) override {
        if (now >= due) fire();
    }
    void fire() {
        // Counts from the due time, not from now: with a period of 2, the calls fall on 2, 4 and
        // 6. An early `runNow` uses up one call too: due at 12 and run at 3, a repeated one comes
        // next at 24.
        due += period;
        over = callsLeft == 1;  // set before the call, since the call may read it, or purge the clock
        callsLeft = std::max(0, callsLeft - 1);
        fn();
    }
};

Clock::Call Clock::after(double seconds, Fn call, int times) {
    Call handle;
    handle.item = state->add(std::make_shared<CallItem>(std::move(call), state->now(), ticksOf(seconds), times));
    return handle;
}

void Clock::purgeCalls() {
    state->end([](const Item& item) { return item.kind == Item::call; });
}

void Clock::Call::cancel() {
    if (const auto held = item.lock()) held->over = true;
}

bool Clock::Call::pending() const {
    const auto held = item.lock();
    return held && !held->ended();
}

void Clock::Call::runNow() {
    // Keeps the item alive while its function runs, even if that function purges the clock and so
    // empties the list.
    const auto held = item.lock();
    if (held && !held->ended()) static_cast<CallItem&>(*held).fire();
}

// ---- tweens

struct Clock::TweenItem : Item {
    struct Target {  // a property of the node, or a number
        std::variant<Property, Tilt> what;
        double* number;
        double to, from = 0;
        std::vector<double> via = {};  // values to pass on the way

        double at(double done) const {
            if (done == 1) return to;
            if (via.empty()) return from + (to - from) * done;
            // A cubic curve between two neighbouring values. Its direction at each value is that from the previous
            // value to the next.
            const int last = int(via.size());
            const auto knot = [&](int i) { return i <= 0 ? from : i > last ? to : via[std::size_t(i - 1)]; };
            // An ease may go below 0 or above 1. The clamp then stays with the first or last part,
            // and `t` leaves its range, so the curve runs on.
            const int i = std::clamp(int(done * (last + 1)), 0, last);
            // From 10 through 100 and 300 to 400, `done` 0.5 gives i = 1 and t = 0.5: change 200,
            // leaving 145, arriving 150, value 199.375.
            const double t = done * (last + 1) - i, change = knot(i + 1) - knot(i);
            const double leaving = (knot(i + 1) - knot(i - 1)) / 2, arriving = (knot(i + 2) - knot(i)) / 2;
            return knot(i) +
                   t * (leaving + t * (3 * change - 2 * leaving - arriving + t * (leaving + arriving - 2 * change)));
        }

        bool operator==(const Target& other) const { return number == other.number && (number || what == other.what); }
    };

    NodeLink link;
    std::vector<Target> targets;
    std::int64_t begin;
    int length;
    TweenOptions options;
    bool started = false;

    // The tweens of all clocks that are moving something now. A new tween takes over a property from an older one.
    static thread_local std::vector<TweenItem*> moving;

    TweenItem(Node* node, std::vector<Target> targets, std::int64_t now, double seconds, TweenOptions options)
        : Item(tween, node),
          link(node),
          targets(std::move(targets)),
          begin(now + (options.delay > 0 ? ticksOf(options.delay) : 0)),
          length(ticksOf(seconds)),
          options(std::move(options)) {}
    ~TweenItem() override { std::erase(moving, this); }

    // Takes only the shared properties: a tween of x and y that loses y still moves x. One that
    // loses all is over, without its `done`. A second call for the same tween would find it in
    // `moving` and strip its own targets, hence the check in `start`.
    void takeOver() {
        for (TweenItem* other : moving) {
            if (other->node != node) continue;
            std::erase_if(other->targets, [&](const Target& t) { return std::ranges::count(targets, t) > 0; });
            other->over = other->over || other->targets.empty();
        }
        moving.push_back(this);
    }

    void start() {
        if (!std::ranges::count(moving, this)) takeOver();
        for (Target& t : targets)
            t.from = node ? std::visit([&](auto what) { return node->get(what); }, t.what) : *t.number;
        started = true;
    }

    void run(std::int64_t now) override {
        over = node && !link.get();
        const std::int64_t passed = now - begin;
        if (over || passed < 1) return;
        if (!started) start();
        // `passed` counts from 1, so the last tick of a pass still belongs to it. With a length of
        // 3, tick 3 is pass 0 with t = 1, and tick 4 is pass 1 with t = 1/3. The length must be at
        // least 1, even for a tween of 0 seconds.
        const std::int64_t pass = (passed - 1) / length;
        const double t = double(passed - pass * length) / length;
        const bool backwards = options.back && pass % 2 == 1;
        const double done = t == 1 ? !backwards : options.ease(backwards ? 1 - t : t);
        for (const Target& target : targets) {
            const double value = target.at(done);
            if (node)
                std::visit([&](auto what) { node->set(what, value); }, target.what);
            else
                *target.number = value;
        }
        if (options.update) options.update();
        // `update` may have cancelled the tween or closed the scope; `done` isn't called then.
        if (ended() || t < 1 || options.repeat < 0 || pass < options.repeat) return;
        over = true;
        if (options.done) options.done();
    }
};

thread_local std::vector<Clock::TweenItem*> Clock::TweenItem::moving;

Clock::Tween Clock::tween(Node& node, double seconds, std::initializer_list<To> to, TweenOptions options) {
    std::vector<TweenItem::Target> targets;
    for (const To& t : to) targets.push_back({t.what, nullptr, t.value});
    return start(std::make_shared<TweenItem>(&node, std::move(targets), state->now(), seconds, std::move(options)));
}

Clock::Tween Clock::tween(double& number, double seconds, double to, TweenOptions options) {
    std::vector<TweenItem::Target> target{{Property::x, &number, to}};
    return start(std::make_shared<TweenItem>(nullptr, std::move(target), state->now(), seconds, std::move(options)));
}

Clock::Tween Clock::tweenThrough(Node& node, double seconds, std::initializer_list<Point> places,
                                 TweenOptions options) {
    assert(places.size() > 0);
    const Point* end = places.end() - 1;
    std::vector<TweenItem::Target> targets{{Property::x, nullptr, end->x}, {Property::y, nullptr, end->y}};
    for (const Point* place = places.begin(); place != end; ++place) {
        targets[0].via.push_back(place->x);
        targets[1].via.push_back(place->y);
    }
    return start(std::make_shared<TweenItem>(&node, std::move(targets), state->now(), seconds, std::move(options)));
}

Clock::Tween Clock::start(std::shared_ptr<TweenItem> tween) {
    Tween handle;
    handle.item = state->add(tween);
    // Without a delay, the older tween must stop now. Otherwise it could run first in the next
    // tick, move the property on and perhaps call its `done`. With a delay, `run` takes over once
    // the delay has passed.
    if (!handle.item.expired() && tween->begin == state->now()) tween->takeOver();
    return handle;
}

void Clock::purgeTweens(const Node& node) {
    state->end([&](const Item& item) { return item.kind == Item::tween && item.node == &node; });
}

void Clock::Tween::cancel() {
    if (const auto held = item.lock()) held->over = true;
}

bool Clock::Tween::running() const {
    const auto held = item.lock();
    return held && !held->ended();
}

// ---- clips

struct Clock::ClipItem : Item {
    NodeLink link;
    std::int64_t added;

    ClipItem(Clip& clip, std::int64_t now) : Item(Item::clip, &clip), link(&clip), added(now) {}

    void run(std::int64_t now) override {
        over = !link.get();
        // Clocks run one after another, so a call on an earlier clock may add a clip to this one
        // in the same tick. The clip still waits for the next.
        if (!over && now > added) static_cast<Clip*>(node)->advance(1.0 / ticksPerSecond);
    }
};

void Clock::add(Clip& clip) {
    // Compares links instead of addresses, since a clip that was disposed a tick ago may have had the same address.
    const auto same = [&](const auto& item) {
        return item->kind == Item::clip && !item->ended() && static_cast<const ClipItem&>(*item).link.get() == &clip;
    };
    if (std::ranges::none_of(state->items, same)) state->add(std::make_shared<ClipItem>(clip, state->now()));
}

void Clock::remove(Clip& clip) {
    state->end([&](const Item& item) { return item.node == &clip && item.kind == Item::clip; });
}
