#include "engine/motion/Ticker.h"

#include <algorithm>
#include <array>
#include <chrono>
#include <cmath>
#include <condition_variable>
#include <limits>
#include <mutex>
#include <utility>
#include <vector>

int ticksOf(double seconds) { return std::max(1, int(std::lround(seconds * ticksPerSecond))); }

// The part of the ticker that other threads use. It outlives the ticker while another thread has a `PendingWork`.
struct Ticker::Mailbox {
    std::mutex mutex;
    struct Arrival {
        std::int64_t work;  // the number of the `PendingWork`; arrivals run in the order of these numbers
        Fn call;
    };
    std::condition_variable noneLeft;
    std::vector<Fn> input;
    std::vector<Arrival> arrivals;
    std::int64_t begun = 0;  // how often `beginWork` was called so far
    int pending = 0;
    bool closed = false;

    template <class What>
    void put(std::vector<What>& where, What what) {
        const std::lock_guard lock(mutex);
        if (!closed) where.push_back(std::move(what));
    }
};

namespace {
thread_local Ticker* newest = nullptr;

// Functions that run in every tick, in the order in which they were added. A function that is added while they run
// first runs in the next tick.
struct Round {
    std::vector<std::function<bool()>> members, joining;

    void run() {
        std::ranges::move(joining, std::back_inserter(members));
        joining.clear();
        std::erase_if(members, [](auto& member) { return !member(); });
    }
};

void runAll(std::vector<Fn>& calls) {
    for (const Fn& call : calls) call();
    calls.clear();
}
}  // namespace

struct Ticker::State {
    Ticker* older = nullptr;
    std::int64_t now = 0;
    double dropped = 0;  // seconds that have passed without ticks
    std::shared_ptr<Mailbox> mailbox = std::make_shared<Mailbox>();
    Round clocks, timers;
    // Before a tick runs a list of calls, it swaps the list with an empty one that has kept its memory. So a tick
    // allocates nothing.
    std::vector<Fn> input, layouts, layingOut;
    std::vector<Mailbox::Arrival> arrivals;
    std::vector<std::shared_ptr<void>> disposed, dying;
    std::function<int()> heldBack;
    struct Picture {
        std::int64_t tick, time;  // `time`: as `elapsed`
    };
    std::array<Picture, ticksPerSecond> pictures{};  // the latest last
};

Ticker& Ticker::current() {
    if (!newest) static thread_local Ticker first;
    return *newest;
}

Ticker::Ticker() : state(std::make_unique<State>()) { state->older = std::exchange(newest, this); }

Ticker::~Ticker() {
    while (!state->disposed.empty()) std::exchange(state->disposed, {}).clear();
    {
        const std::lock_guard lock(state->mailbox->mutex);
        state->mailbox->closed = true;
        state->input.swap(state->mailbox->input);
        state->arrivals.swap(state->mailbox->arrivals);
    }
    Ticker** link = &newest;
    while (*link != this) link = &(*link)->state->older;
    *link = state->older;
}

void Ticker::tick(bool drawn) {
    State& s = *state;
    ++s.now;
    {
        const std::lock_guard lock(s.mailbox->mutex);
        s.input.swap(s.mailbox->input);
        s.arrivals.swap(s.mailbox->arrivals);
    }
    runAll(s.input);
    std::ranges::stable_sort(s.arrivals, {}, &Mailbox::Arrival::work);
    for (const Mailbox::Arrival& arrival : s.arrivals) arrival.call();
    s.arrivals.clear();
    s.clocks.run();
    s.timers.run();
    // Layouts can ask for each other without end. They then go on in the next tick, so that the game doesn't stand
    // still.
    for (int pass = 0; pass < 8 && !s.layouts.empty(); ++pass) {
        s.layingOut.swap(s.layouts);
        runAll(s.layingOut);
    }
    s.dying.swap(s.disposed);
    s.dying.clear();
    if (!drawn) return;
    std::shift_left(s.pictures.begin(), s.pictures.end(), 1);
    s.pictures.back() = {s.now, elapsed()};
}

std::int64_t Ticker::now() const { return state->now; }
std::int64_t Ticker::seenFor(std::int64_t tick) const {
    const auto& pictures = state->pictures;
    const auto shows = std::ranges::lower_bound(pictures, tick, {}, &State::Picture::tick);
    if (shows == pictures.begin()) return state->now - tick;  // long ago
    return pictures.end() - shows > 1 ? pictures.back().time + 1 - shows[1].time : 0;
}
std::int64_t Ticker::elapsed() const { return state->now + std::llround(state->dropped * ticksPerSecond); }
void Ticker::drop(double seconds) { state->dropped += seconds; }

void Ticker::queueInput(Fn call) { state->mailbox->put(state->mailbox->input, std::move(call)); }
void Ticker::queueArrival(Fn call) {
    state->mailbox->put(state->mailbox->arrivals, {std::numeric_limits<std::int64_t>::max(), std::move(call)});
}
void Ticker::queueLayOut(Fn call) { state->layouts.push_back(std::move(call)); }
void Ticker::deleteAfterTick(std::shared_ptr<void> what) { state->disposed.push_back(std::move(what)); }

void Ticker::every(Phase phase, std::function<bool()> member) {
    (phase == Phase::clock ? state->clocks : state->timers).joining.push_back(std::move(member));
}

Ticker::PendingWork Ticker::beginWork() {
    const auto mailbox = state->mailbox;
    PendingWork pendingWork;
    {
        const std::lock_guard lock(mailbox->mutex);
        ++mailbox->pending;
        pendingWork.number = ++mailbox->begun;
    }
    pendingWork.mailbox = {mailbox.get(), [mailbox](Mailbox*) {
                               const std::lock_guard lock(mailbox->mutex);
                               if (--mailbox->pending == 0) mailbox->noneLeft.notify_all();
                           }};
    return pendingWork;
}

void Ticker::PendingWork::queueArrival(Fn call) const { mailbox->put(mailbox->arrivals, {number, std::move(call)}); }

bool Ticker::hasPendingWork() const {
    const std::lock_guard lock(state->mailbox->mutex);
    return state->mailbox->pending > 0;
}

bool Ticker::awaitPendingWork(double seconds) {
    using namespace std::chrono;
    const auto until = steady_clock::now() + duration<double>(seconds);
    std::unique_lock lock(state->mailbox->mutex);
    // Checks every millisecond, since nothing notifies this thread when a script begins to hold a reply back.
    while (state->mailbox->pending > (state->heldBack ? state->heldBack() : 0)) {
        const auto next = state->heldBack ? std::min(until, steady_clock::now() + duration<double>(0.001)) : until;
        if (state->mailbox->noneLeft.wait_until(lock, next) == std::cv_status::timeout && steady_clock::now() >= until)
            return state->mailbox->pending == 0;
    }
    return true;
}

void Ticker::setHeldBack(std::function<int()> heldBack) { state->heldBack = std::move(heldBack); }
