// The base class of the forms in which a player sets a new password.
#pragma once

#include "engine/display/Node.h"

class TextInput;

class PasswordForm : public Node {
public:
    void hideOpener(Node& opener);  // hides the opener until this form is closed

protected:
    // The player types the new password twice. `compares`: the form itself checks that both are equal; otherwise the
    // server does.
    explicit PasswordForm(bool compares) : compares(compares) {}

    void confirm();
    virtual void afterChange() { dispose(); }

    TextInput *current = nullptr, *fresh = nullptr, *repeated = nullptr;

private:
    const bool compares;
    bool waits = false;  // for the server's reply
    Scope::Hold openerHidden;
};
