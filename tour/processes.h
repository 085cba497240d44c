// Runs each job in a process of its own, so that several jobs run at once, and a crash fails only its own job.
#pragma once

#include <functional>
#include <string>
#include <vector>

struct Job {
    std::string name;
    std::function<void()> work;  // fails by throwing
};

// Prints "ok NAME" or "FAIL NAME: reason" as each job ends, and returns how many jobs failed. The calling process must
// have no other thread.
int inProcesses(const std::vector<Job>& jobs, int atOnce);
