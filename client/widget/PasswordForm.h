// What every form for a new password does, however it looks. It can't be touched until the server has answered.
#pragma once

#include "engine/display/Node.h"

class TextInput;

class PasswordForm : public Node {
public:
    void coverFor(Node& opener);  // which isn't seen until this form has gone

protected:
    // Whether the new password and its repetition are the same is judged here, or left to the server.
    explicit PasswordForm(bool compares) : compares(compares) {}

    void confirm();
    virtual void changed() { dispose(); }

    TextInput *current = nullptr, *fresh = nullptr, *repeated = nullptr;

private:
    const bool compares;
    Scope::Hold covered;
};
