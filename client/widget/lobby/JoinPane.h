// A pop-up that asks for the password of a private table.
#pragma once

#include "engine/display/Node.h"

#include <functional>
#include <string>

class TextInput;

class JoinPane : public Node {
public:
    // After calling `join`, the player can only close the pop-up until `enabledSelf` is called.
    JoinPane(std::string tableid, std::function<void(const std::string& password)> join)
        : tableid(std::move(tableid)), join(std::move(join)) {}

    void enabledSelf();

protected:
    void build() override;

private:
    TextInput& putField(const std::string& caption, double top);
    void confirm();

    const std::string tableid;
    const std::function<void(const std::string&)> join;
    Node& form = make<Node>();
    TextInput* password = nullptr;
};
