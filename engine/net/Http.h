// Requests to servers. Every call gets exactly one reply, in a later tick, unless its scope closes before.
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
    // For slow work on the body: runs on another thread, before `done`.
    std::function<void(const std::string& body)> read = {};
};

struct HttpReply {
    // notSent: the server can't have got the request, so trying another endpoint can't cause a second bet. lost: the
    // server may have got the request.
    enum Outcome { answered, notSent, lost } outcome = lost;
    int code = 0;
    std::string body = {};  // empty unless the whole reply arrived
};

// The server may get the same request twice, when a connection that was kept open turns out to be dead.
void sendHttp(Scope&, HttpCall, std::function<void(const HttpReply&)> done);

// Downloads into a temporary file beside `path`, and renames it once it is complete. Progress runs from 0 to 1.
void download(Scope&, const std::string& url, const std::filesystem::path& path, std::size_t largest,
              std::function<void(double)> progress, std::function<void(bool complete)> done);

// Sets whether a call with a body waits until all earlier requests are answered. A server in the same process then
// receives the calls in the order in which they were made, and every run of a test is the same.
void sendPostsInTurn(bool);

// Sets how long a server may send nothing, or almost nothing, before the request fails. The default is half a minute.
void setStallTimeout(long seconds);
