// The logical time that everything runs on: sixty ticks a second, whatever the display does.
//
// Within a tick, in this order: touches and keys, arrivals, clocks in order of creation, timers, layout, disposal.
#pragma once

#include <cstdint>
#include <functional>
#include <memory>

using Fn = std::function<void()>;

constexpr int ticksPerSecond = 60;

// The nearest number of ticks, at least 1: 0.2 s is always 12.
int ticksOf(double seconds);

class Ticker {
    struct Mailbox;

public:
    // The newest of this thread: a stage brings its own, so that every test starts at 0.
    static Ticker& current();

    Ticker();
    ~Ticker();
    Ticker(const Ticker&) = delete;
    Ticker& operator=(const Ticker&) = delete;

    void tick();
    std::int64_t now() const;  // ticks that have begun

    // For what must keep step with a server: `now`, and the ticks that stalls and the display's pace have dropped.
    std::int64_t elapsed() const;
    void drop(double seconds);  // so much time has passed without ticks; below 0: the ticks were ahead of it

    // What comes from outside (a touch; a reply, a loaded file) runs in the next tick. From any thread. What several
    // errands bring in one tick runs in the order in which they were sent out, whichever was back first.
    void input(Fn);
    void arrive(Fn);

    void layOut(Fn);                      // runs in this tick's layout, even if asked for during it
    void dispose(std::shared_ptr<void>);  // kept to the end of this tick, when no callback runs any more

    // What clocks and timers are made of: called in every tick from the next on, until it returns false.
    enum class Turn { clock, timer };
    void every(Turn, std::function<bool()>);

    // Work that is out with another thread or the network. Whoever waits for it holds an errand; copies stand for the
    // same one. In tests no tick runs while an errand is out, so that results don't depend on the machine's speed.
    class Errand {
    public:
        void arrive(Fn) const;  // from any thread, even when the ticker is gone: then it is dropped

    private:
        friend class Ticker;
        std::shared_ptr<Mailbox> mailbox;
        std::int64_t number = 0;
    };
    Errand errand();
    bool waiting() const;
    bool settle(double seconds);  // sleeps until no errand is out; false: one still is
    // Tells how many errands a script holds back: `settle` doesn't wait for those.
    void letWait(std::function<int()> heldBack);

private:
    struct State;
    std::unique_ptr<State> state;
};
