/*
 * Draws a password form with three masked fields and a button, and leaves the sending to confirm()
 * of PasswordForm. Whether the skin has a window picture decides how the form behaves: with one it
 * is a window that goes away after the change, without one it is part of a page and stays.
 */
#include "client/widget/account/PwdReset.h"

#include "client/global.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "engine/ui/PopUps.h"
#include "engine/ui/TextInput.h"
#include "records/skins/styles.h"

void PwdReset::open(Node& opener, const PasswordSkin& skin) {
    auto& window =
        PopUps::of(*opener.stage()).show(std::make_unique<PwdReset>(skin), opener.scope(), {.centred = false});
    window.hideOpener(opener);
    // With the pivot in the middle, the window grows evenly to all sides from the centre of the
    // stage. Therefore PopUps is told not to centre it.
    window.pivot(skin.window.size.width / 2, skin.window.size.height / 2);
    window.at(Stage::size.width / 2, Stage::size.height / 2);
    window.scale(0.5);
    window.scope().clock().tween(window, 0.5, {{Property::scaleX, 1}, {Property::scaleY, 1}},
                                 {.delay = 0.1, .ease = elasticOut});
}

void PwdReset::build() {
    if (skin.window) put(*this, Placed{skin.window}).touchable(true);
    current = &putRow(skin.rows[0]);
    fresh = &putRow(skin.rows[1]);
    repeated = &putRow(skin.rows[2]);
    // Only the last field sends the form on the return key, as the other two come before it.
    repeated->entered.connect(scope(), [this] { confirm(); });
    putButton(*this, skin.confirm, [this] { confirm(); });
    if (skin.close) putButton(*this, skin.close, [this] { dispose(); });
}

TextInput& PwdReset::putRow(const PasswordSkin::Row& row) {
    put(*this, row.title);
    auto& input = make<TextInput>(langTranslate(row.prompt));
    input.addStyleName(styles::PWD_TEXT_INPUT);
    input.validate();
    input.masked(true);
    input.look().up = skinOf(skin.field);
    input.look().text.size = input.look().prompt.size = skin.textSize;
    input.size(skin.field.size.width, skin.field.size.height);
    input.at(row.at.x, row.at.y);
    return input;
}

// On a page the form stays in view, so the passwords are cleared out of it.
void PwdReset::afterChange() {
    if (skin.window) return dispose();
    for (TextInput* input : {current, fresh, repeated}) input->text("");
}
