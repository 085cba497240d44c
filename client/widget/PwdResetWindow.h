// A pop-up in which the player sets a new password. It has the brand's frame and the theme's controls.
#pragma once

#include "client/widget/PasswordForm.h"

class PwdResetWindow : public PasswordForm {
public:
    explicit PwdResetWindow(bool compares = true) : PasswordForm(compares) {}

protected:
    void build() override;

private:
    TextInput& field(std::string_view prompt, double y);
};
