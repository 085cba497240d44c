// Requests to servers. Every call gets exactly one reply, on a later tick, unless its scope closes before.
#pragma once

#include "engine/motion/Scope.h"

#include <cstddef>
#include <filesystem>
#include <functional>
#include <string>
#include <utility>
#include <vector>

struct HttpCall {
    std::string url;        // http or https
    std::string body = {};  // empty: GET, otherwise POST
    std::vector<std::pair<std::string, std::string>> headers = {};
    int timeoutMs = 30000;
    std::size_t largestBody = 4 << 20;
    std::function<void(const std::string& body)> read = {};  // runs on another thread, before `done`: for slow work
};

struct HttpReply {
    // notSent: the server can't have seen the call; only then may another endpoint be tried without the danger of a
    // second bet. lost: it may have.
    enum Outcome { answered, notSent, lost } outcome = lost;
    int code = 0;
    std::string body = {};  // only of an answer that came whole
};

// The same bytes may reach the server twice, when a kept connection turns out to be dead.
void http(Scope&, HttpCall, std::function<void(const HttpReply&)> done);

// Into a temporary file beside `path`, renamed once complete. Progress runs from 0 to 1.
void download(Scope&, const std::string& url, const std::filesystem::path& path, std::size_t largest,
              std::function<void(double)> progress, std::function<void(bool complete)> done);

// How long a server may send nothing or next to nothing, in real time. Half a minute unless this is called.
void bearSilence(long seconds);
