/*
 * Counts ticks down in the ticker's timer phase and calls back at the end of each period. The
 * ticker's function shares the state, so a callback may destroy the Timer: the destructor only
 * sets `gone`, and the function then returns false and is removed.
 */
#include "engine/motion/Timer.h"

#include "engine/display/Node.h"

struct Timer::State {
    Scope::Tie scope;
    NodeLink shownWith;
    int period, times;
    Fn tick, done;
    std::shared_ptr<const Scope::Life> life = nullptr;  // null: stopped
    Ticker& ticker = Ticker::current();
    bool gone = false;
    int count = 0, ticksLeft = 0;
    std::int64_t started = 0;

    bool running() const { return life && life->open; }

    void turn() {
        // The countdown comes last, so ticks that an earlier condition rules out don't count. With
        // a period of 3, a start in tick 10 leads to the first call in tick 13.
        if (!running() || started == ticker.now() || shownWith.away() || --ticksLeft > 0) return;
        ticksLeft = period;
        const auto scope = life;
        const bool last = ++count == times;
        // Cleared before `tick`, so that `tick` can start the timer again; `done` is then skipped.
        if (last) life = nullptr;
        if (tick) tick();
        if (last && !running() && !gone && scope->open && done) done();
    }
};

Timer::Timer(Scope& scope, Period period, int times, Fn tick, Fn done, Node* shownWith)
    : state(new State{Scope::Tie(scope), NodeLink(shownWith), ticksOf(period.milliseconds / 1000.0), times,
                      std::move(tick), std::move(done)}) {
    state->ticker.every(Ticker::Phase::timer, [state = state] {
        if (!state->gone) state->turn();
        return !state->gone;
    });
}

Timer::~Timer() { state->gone = true; }

void Timer::start() {
    if (running()) return;
    state->life = state->scope.lifeline();
    state->count = 0;
    state->ticksLeft = state->period;
    state->started = state->ticker.now();
}

void Timer::stop() { state->life = nullptr; }
void Timer::period(Period period) { state->period = ticksOf(period.milliseconds / 1000.0); }
bool Timer::running() const { return state->running(); }
int Timer::count() const { return state->count; }
