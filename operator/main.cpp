// operator_server [--brand ID] [--settings DIR] [--packs DIR] [--port N] [--seed N]
#include "media/packs/PackStore.h"
#include "operator/Operator.h"

#include <signal.h>

#include <charconv>
#include <iostream>

namespace {
template <class Number>
bool read(std::string_view text, Number& number) {
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    return error == std::errc{} && end == text.data() + text.size();
}

bool readOptions(int count, char** words, standin::Operator::Options& options, std::filesystem::path& settings,
                 std::filesystem::path& packs) {
    for (int i = 1; i + 1 < count; i += 2) {
        const std::string_view name = words[i], value = words[i + 1];
        if (name == "--brand" && brandOf(value).id == value) {
            options.brand = value;
        } else if (name == "--settings") {
            settings = value;
        } else if (name == "--packs") {
            packs = value;
        } else if (name == "--port") {
            if (!read(value, options.port)) return false;
        } else if (name != "--seed" || !read(value, options.seed)) {
            return false;
        }
    }
    return count % 2 == 1;
}
}  // namespace

int main(int count, char** words) {
    standin::Operator::Options     options;
    std::filesystem::path      settings = "settings", packs = "packs";
    if (!readOptions(count, words, options, settings, packs)) {
        std::cerr << "operator_server [--brand ID] [--settings DIR] [--packs DIR] [--port N] [--seed N]\n";
        return 2;
    }
    // Blocked before any thread starts, so that only `sigwait` gets them.
    sigset_t ends;
    sigemptyset(&ends);
    sigaddset(&ends, SIGINT);
    sigaddset(&ends, SIGTERM);
    pthread_sigmask(SIG_BLOCK, &ends, nullptr);
    try {
        PackStore store(packs);
        options.packs = [&store](std::string_view path) { return store.get(path); };
        const standin::Operator server(options);
        server.writeSettings(settings);
        std::cout << options.brand << " is served at " << server.address() << std::endl;
        int signal = 0;
        sigwait(&ends, &signal);
    } catch (const std::exception& error) {
        std::cerr << error.what() << "\n";
        return 1;
    }
}
