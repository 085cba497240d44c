// The screens of a brand on a stage of their own, with blank pictures, and with a server that sends prepared replies.
#pragma once

#include "client/parameters/downloadParam.h"
#include "client/testing/ServerForTest.h"
#include "engine/display/Stage.h"
#include "engine/ui/Navigator.h"

#include <string_view>
#include <vector>

class ClientForTest {
public:
    // `games`: the games whose pictures the lobby's pack holds. The test begins like the client's first start on a
    // device.
    explicit ClientForTest(std::string_view brand, const std::vector<std::string>& games = {});
    ~ClientForTest();

    Node& show(std::string_view screen);

    Stage stage;
    Navigator& nav = stage.root().make<Navigator>();
    ServerForTest server;
    downloadParam opened;  // the last change of screen that was asked for
};

// All nodes of a kind, from the lowest to the topmost.
template <class T>
std::vector<T*> all(Node& node) {
    std::vector<T*> found;
    if (auto* one = dynamic_cast<T*>(&node)) found.push_back(one);
    for (const auto& child : node.children())
        for (T* one : all<T>(*child)) found.push_back(one);
    return found;
}
