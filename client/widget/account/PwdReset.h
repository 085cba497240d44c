// A form in which the player sets a new password, drawn with pictures of its own. It is a window, or part of a page.
#pragma once

#include "client/widget/PasswordForm.h"
#include "records/skins/AccountSkins.h"

class PwdReset : public PasswordForm {
public:
    explicit PwdReset(const PasswordSkin& skin) : PasswordForm(false), skin(skin) {}

    // Opens the form as a window, which grows in the middle of the stage.
    static void open(Node& opener, const PasswordSkin&);

protected:
    void build() override;
    void afterChange() override;

private:
    TextInput& putRow(const PasswordSkin::Row&);

    const PasswordSkin& skin;
};
