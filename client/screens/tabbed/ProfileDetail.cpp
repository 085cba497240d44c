/*
 * Builds the pop-up's frame, texts and buttons in build(), and keeps a pointer to the balance text
 * alone. update() rewrites that text from global.credit, while the other rows stay as they were
 * built.
 */
#include "client/screens/tabbed/ProfileDetail.h"

#include "client/global.h"
#include "client/widget/popUp.h"
#include "client/widget/put.h"
#include "client/widget/PwdResetWindow.h"
#include "engine/ui/PopUps.h"
#include "records/skins/PopUpSkin.h"
#include "records/skins/TabbedSkin.h"

namespace {

constexpr Area profileBoard{0, 0, 494, 345};
constexpr Caption profileBalance{
    .at = {178, 86, 180, 44}, .size = fontSize(30), .side = Side::Right, .font = "chineseFont"};

}  // namespace

void ProfileDetail::build() {
    put(*this, popUpFrame(), profileBoard).touchable(true);
    put(*this, {.key = "profileDetail", .at = {70, 20, 354, 44}, .size = fontSize(28), .side = Side::Centre});
    for (const Placed& picture : profilePictures) put(*this, picture);
    balance = &put(*this, profileBalance);
    // Reads `balance`, which is null until build() has set it, so update() must not be called from
    // outside before then.
    update();
    putRow("username", global.username, 150);
    putRow("userid", "987654", 192);

    putButton(*this, copyWith(closeIconButton, [](auto& close) { close.at = {446, -16}; }), [this] { dispose(); });
    const auto resetPassword = [this] {
        // The new window is shown first, because stage() is asked of this node, which dispose()
        // then ends. It gets `owner` as its scope, since this pop-up is about to go.
        PopUps::of(*stage()).show(std::make_unique<PwdResetWindow>(true), owner);
        dispose();
    };
    putButton(*this, {.at = {87, 248}, .themed = {320, 66}, .label = "resetPassword"}, resetPassword, Click::silent);
}

void ProfileDetail::putRow(std::string_view key, std::string_view value, double top) {
    shrinkToBox(
        put(*this, {.at = {40, top, 210, 36}, .size = fontSize(24), .side = Side::Right}, langTranslate(key) + " :"));
    shrinkToBox(put(*this, {.at = {264, top, 190, 36}, .size = fontSize(24)}, value));
}

void ProfileDetail::update() { showFitted(*balance, profileBalance, shownMoney(global.credit)); }
