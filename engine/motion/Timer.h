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
    // Times 0: without end. `done` comes after the last `tick`. With a node: it counts only while that is on the stage.
    Timer(Scope&, Period, int times, Fn tick, Fn done = {}, Node* shownWith = nullptr);
    ~Timer();
    Timer(const Timer&) = delete;
    Timer& operator=(const Timer&) = delete;

    void start();  // counts from 0; changes nothing while it runs
    void stop();
    void period(Period);
    bool running() const;
    int count() const;

private:
    struct State;
    std::shared_ptr<State> state;
};
