#include "engine/motion/Steps.h"

#include "engine/motion/Clock.h"

#include <deque>

struct Steps::State {
    explicit State(Scope& scope) : scope(scope), clock(scope) {}

    Scope::Tie scope;
    std::shared_ptr<const Scope::Life> life;  // the lifeline that the scope had when the queue began
    Clock clock;
    std::deque<std::function<void(Done)>> waiting;
    std::uint64_t step = 0;  // the number of the running step
    bool busy = false;       // a step has begun and isn't done
    // Set while a step is being called: if the step is done at once, it mustn't start the next from inside.
    bool starting = false;

    bool open() const { return life && life->open; }

    void clear() {
        waiting.clear();
        clock.purge();
        busy = false;
        ++step;
    }

    static void proceed(const std::shared_ptr<State> state) {  // a copy, since a step may destroy the queue
        if (state->starting) return;
        state->starting = true;
        while (!state->busy && !state->waiting.empty() && state->open()) {
            const auto next = std::move(state->waiting.front());
            state->waiting.pop_front();
            state->busy = true;
            next([state = std::weak_ptr(state), step = ++state->step] {
                const auto self = state.lock();
                if (!self || !self->busy || self->step != step || !self->open()) return;
                self->busy = false;
                proceed(self);
            });
        }
        state->starting = false;
    }
};

Steps::Steps(Scope& scope) : state(std::make_shared<State>(scope)) {}
Steps::~Steps() { clear(); }
void Steps::clear() { state->clear(); }

Steps& Steps::then(std::function<void(Done)> step) {
    auto life = state->scope.lifeline();
    if (state->life != life) state->clear();  // steps that were left when the scope closed
    state->life = std::move(life);
    if (!state->life) return *this;
    state->waiting.push_back(std::move(step));
    State::proceed(state);
    return *this;
}

Steps& Steps::wait(double seconds) {
    return then([&clock = state->clock, seconds](Done done) { clock.after(seconds, std::move(done)); });
}
