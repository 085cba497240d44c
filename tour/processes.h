// Gives each job a process of its own, so that several run at once and a crash fails only its job.
#pragma once

#include <functional>
#include <string>
#include <vector>

struct Job {
    std::string name;
    std::function<void()> work;  // fails by throwing
};

// Prints "ok NAME" or "FAIL NAME: reason" as each job ends, and returns how many failed. The caller may have no other
// thread.
int inProcesses(const std::vector<Job>& jobs, int atOnce);
