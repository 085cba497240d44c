// The form for a new password in pictures of its own: as a window, or as part of a page.
#pragma once

#include "client/widget/PasswordForm.h"
#include "records/skins/AccountSkins.h"

class PwdReset : public PasswordForm {
public:
    explicit PwdReset(const PasswordSkin& skin, Node* popUp = nullptr) : PasswordForm(false, popUp), skin(skin) {}

    static void open(Node& opener, const PasswordSkin&);  // its window grows in the middle of the stage

protected:
    void build() override;
    void changed() override;

private:
    TextInput& putRow(const PasswordSkin::Row&);

    const PasswordSkin& skin;
};
