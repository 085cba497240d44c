// The logical time that everything runs on: sixty ticks a second, whatever the display does.
//
// Each tick handles in this order: touches and keys, arrivals, clocks in order of creation, timers, layout, disposal.
#pragma once

#include <cstdint>
#include <functional>
#include <memory>

using Fn = std::function<void()>;

constexpr int ticksPerSecond = 60;

// The nearest number of ticks, at least 1. For example, 0.2 s is always 12 ticks.
int ticksOf(double seconds);

class Ticker {
    struct Mailbox;

public:
    // The newest ticker of this thread. Each stage has its own, so that every test starts at tick 0.
    static Ticker& current();

    Ticker();
    ~Ticker();
    Ticker(const Ticker&) = delete;
    Ticker& operator=(const Ticker&) = delete;

    // `drawn`: whether the display draws what there is after this tick. A slow one draws only after several.
    void tick(bool drawn = true);
    std::int64_t now() const;  // the number of ticks that have begun
    // For how many ticks, dropped ones included, the player has seen what changed in an earlier tick. In tick 120,
    // `seenFor(100)` is 19, since the display shows a change one tick later. On a slow display it is less.
    std::int64_t seenFor(std::int64_t tick) const;

    // Like `now`, but includes ticks that were dropped after stalls or for the display's pace. Used for everything that
    // must keep step with a server.
    std::int64_t elapsed() const;
    void drop(double seconds);  // so much time has passed without ticks; negative if the ticks are ahead of the time

    // These two run a call in the next tick: inputs are touches and keys, arrivals are replies and loaded files. Any
    // thread may call them.
    void queueInput(Fn);
    void queueArrival(Fn);

    void queueLayOut(Fn);  // runs in the layout phase of this tick, even if called during that phase
    // Keeps the object until the end of this tick, when no callback runs any more.
    void deleteAfterTick(std::shared_ptr<void>);

    // Calls a function in every tick, until the function returns false. The first call may come in the present tick, if
    // the phase hasn't begun yet. Clocks and timers are built on this.
    enum class Phase { clock, timer };
    void every(Phase, std::function<bool()>);

    // Stands for work that another thread or the network does. The work counts as pending as long as a copy of this
    // object exists. Tests run no tick during that time, so that results don't depend on the machine's speed. Of
    // the arrivals in one tick, those whose work began first run first.
    class PendingWork {
    public:
        void queueArrival(Fn) const;  // callable from any thread; has no effect if the ticker is gone

    private:
        friend class Ticker;
        std::shared_ptr<Mailbox> mailbox;
        std::int64_t number = 0;
    };
    PendingWork beginWork();
    bool hasPendingWork() const;
    // Sleeps until no work is pending. Returns false if some still is after `seconds`.
    bool awaitPendingWork(double seconds);
    // Sets a function that returns how many replies a test's script holds back. `awaitPendingWork` doesn't wait for
    // those.
    void setHeldBack(std::function<int()> heldBack);

private:
    struct State;
    std::unique_ptr<State> state;
};
