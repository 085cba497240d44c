/*
 * Runs each job in a process of its own, at most atOnce of them side by side, and returns how many
 * failed. The parent forks while a place is free and otherwise waits for a child to end. A child
 * tells its result by its exit status only, from which the parent prints a line unless the child
 * has already done so.
 */
#include "tour/processes.h"

#include <sys/wait.h>
#include <unistd.h>
#include <cerrno>
#include <cstdlib>
#include <cstring>
#include <iostream>
#include <map>
#include <system_error>

namespace {

// The exit status of a process that has already printed why it failed. The sanitizers end a process with status 1.
constexpr int printedWhy = 3;
constexpr unsigned patience = 1800;  // seconds, after which a job counts as hanging

[[noreturn]] void workAndEnd(const Job& job) {
    // The alarm ends a hanging child by a signal, which endedWell() reports like a crash.
    alarm(patience);
    try {
        job.work();
    } catch (const std::exception& reason) {
        std::cout << "FAIL " + job.name + ": " + reason.what() << std::endl;
        std::exit(printedWhy);
    }
    std::exit(0);
}

bool endedWell(const Job& job, int status) {
    if (status == 0)
        std::cout << "ok " + job.name << std::endl;
    else if (WIFSIGNALED(status))
        std::cout << "FAIL " + job.name + ": " + strsignal(WTERMSIG(status)) << std::endl;
    else if (WEXITSTATUS(status) != printedWhy)
        std::cout << "FAIL " + job.name + ": the process ended with status " << WEXITSTATUS(status) << std::endl;
    return status == 0;
}

}  // namespace

int inProcesses(const std::vector<Job>& jobs, int atOnce) {
    std::map<pid_t, const Job*> running;
    int failed = 0;
    for (auto next = jobs.begin(); next != jobs.end() || !running.empty();) {
        if (next != jobs.end() && int(running.size()) < atOnce) {
            const pid_t process = fork();
            if (process < 0) throw std::system_error(errno, std::generic_category(), "Can't start a process");
            // This call never returns. Otherwise the child would go on in this loop and start jobs
            // itself.
            if (process == 0) workAndEnd(*next);
            running[process] = &*next++;
            continue;
        }
        int status = 0;
        if (const auto ended = running.extract(wait(&status))) failed += !endedWell(*ended.mapped(), status);
    }
    return failed;
}
