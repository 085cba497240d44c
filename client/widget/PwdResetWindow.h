// The form for a new password. It can't be touched until the server has answered.
#pragma once

#include "engine/display/Node.h"

#include <string_view>

class TextInput;

class PwdResetWindow : public Node {
public:
    // Whether the new password and its repetition are the same is judged here, or left to the server.
    explicit PwdResetWindow(bool compares = true) : compares(compares) {}

protected:
    void build() override;

private:
    TextInput& field(std::string_view prompt, double y);
    void confirm();

    const bool compares;
    TextInput *current = nullptr, *fresh = nullptr, *repeated = nullptr;
};
