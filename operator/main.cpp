// operator_server [--brand ID] [--settings DIR] [--packs DIR] [--port N] [--seed N]
#include "media/packs/PackStore.h"
#include "operator/games.h"
#include "operator/Operator.h"

#include <sched.h>
#include <signal.h>
#include <sys/prctl.h>
#include <unistd.h>

#include <charconv>
#include <cstdlib>
#include <iostream>

namespace {
struct Options {
    standin::Operator::Options server;
    std::filesystem::path settings = "settings", packs = "packs";
};

template <class Number>
bool read(std::string_view text, Number& number) {
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    return error == std::errc{} && end == text.data() + text.size();
}

bool readOption(std::string_view name, std::string_view value, Options& options) {
    if (name == "--port") return read(value, options.server.port);
    if (name == "--seed") return read(value, options.server.seed);
    if (name == "--settings") return options.settings = value, true;
    if (name == "--packs") return options.packs = value, true;
    options.server.brand = value;
    return name == "--brand" && brandOf(value).id == value;
}

std::optional<Options> readOptions(int count, char** words) {
    Options options;
    for (int i = 1; i + 1 < count; i += 2) {
        if (!readOption(words[i], words[i + 1], options)) return std::nullopt;
    }
    return count % 2 == 1 ? std::optional(options) : std::nullopt;
}

// Draws the packs in the brand's own language, in the order in which a player sees the games, so that players needn't
// wait when they first open a game.
void drawAll(const PackStore& packs, const Brand& brand) {
    try {
        for (const auto& path : standin::packPaths(brand, "android", brand.lang)) packs.get(path);
    } catch (const std::exception& error) {
        std::cerr << error.what() << "\n";  // a request for this pack will fail with the same message
    }
}

// Draws the packs in idle processor time. This needs a process of its own, forked before any thread starts: a thread
// that gets no processor time could hold a lock, such as the allocator's, and players' requests would wait for it.
void drawAllInIdleTime(const Options& options) {
    if (fork() != 0) return;
    prctl(PR_SET_PDEATHSIG, SIGKILL);
    const sched_param none{};
    sched_setscheduler(0, SCHED_IDLE, &none);
    drawAll(PackStore(options.packs), brandOf(options.server.brand));
    std::_Exit(0);
}
}  // namespace

int main(int count, char** words) {
    auto options = readOptions(count, words);
    if (!options) {
        std::cerr << "operator_server [--brand ID] [--settings DIR] [--packs DIR] [--port N] [--seed N]\n";
        return 2;
    }
    drawAllInIdleTime(*options);
    // These signals are blocked before any thread starts, so that only `sigwait` gets them.
    sigset_t ends;
    sigemptyset(&ends);
    sigaddset(&ends, SIGINT);
    sigaddset(&ends, SIGTERM);
    pthread_sigmask(SIG_BLOCK, &ends, nullptr);
    try {
        const PackStore packs(options->packs);
        options->server.packs = [&](std::string_view path) { return packs.get(path); };
        options->server.started = std::time(nullptr);
        options->server.opensGamePort = true;
        const standin::Operator server(options->server);
        server.writeSettings(options->settings);
        std::cout << options->server.brand << " is served at " << server.address() << std::endl;
        int signal = 0;
        sigwait(&ends, &signal);
        std::_Exit(0);  // without waiting for a pack that is being drawn, which may take seconds
    } catch (const std::exception& error) {
        std::cerr << error.what() << "\n";
        return 1;
    }
}
