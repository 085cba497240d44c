// A server for the client's tests, which sends prepared replies.
#pragma once

#include "client/Json.h"

#include <deque>
#include <functional>
#include <map>
#include <mutex>
#include <set>
#include <thread>
#include <vector>

class ServerForTest {
public:
    ServerForTest();  // the client's requests come here from now on
    ~ServerForTest();

    // Prepares the next reply to an action, with the status "ok" unless the reply has another. A request without a
    // prepared reply is refused.
    void answer(const std::string& action, Json reply);

    std::vector<Json> requests(const std::string& action) const;        // their fields
    std::set<std::string> requestIds(const std::string& action) const;  // a request that is sent again keeps its id

private:
    void serve();
    std::string replyTo(const std::string& request);

    int listener;
    mutable std::mutex mutex;
    std::map<std::string, std::deque<Json>> answers;
    std::vector<Json> received;
    std::thread thread;
};
