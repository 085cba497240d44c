// The form for a new password. It can't be touched until the server has answered.
#pragma once

#include "engine/display/Node.h"

#include <string_view>

class TextInput;

class PwdResetWindow : public Node {
protected:
    void build() override;

private:
    TextInput& field(std::string_view prompt, double y);
    void confirm();

    TextInput *current = nullptr, *fresh = nullptr, *repeated = nullptr;
};
