// Calls a function again and again, every tick or at an interval in milliseconds, first after a full period.
#pragma once

#include "engine/motion/Scope.h"

class Node;

struct Period {
    int milliseconds = 0;
};
constexpr Period everyTick{0};

class Timer {
public:
    // `times` 0: no end. `done` is called after the last `tick`. With a node, the timer counts only while the node is
    // on the stage.
    Timer(Scope&, Period, int times, Fn tick, Fn done = {}, Node* shownWith = nullptr);
    ~Timer();
    Timer(const Timer&) = delete;
    Timer& operator=(const Timer&) = delete;

    void start();  // counts from 0; no effect while the timer runs
    void stop();
    void period(Period);
    bool running() const;
    int count() const;

private:
    struct State;
    std::shared_ptr<State> state;
};
