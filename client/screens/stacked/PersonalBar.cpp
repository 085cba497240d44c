/*
 * Builds a frame of two parts, the account at the top and a centred row of buttons at the bottom.
 * `build` creates all nodes before it calls `pageChanged`, which needs the finished row. Later
 * `update` copies the global account data into the nodes, and `pageChanged` shows or hides the way
 * back and centres the row again.
 */
#include "client/screens/stacked/PersonalBar.h"

#include "client/global.h"
#include "client/parameters/lobbyInfo.h"
#include "client/util/LobbyUtil.h"
#include "client/widget/account/HeadIcon.h"
#include "client/widget/account/MoneyBar.h"
#include "client/widget/account/PersonalCenter.h"
#include "client/widget/ClipButton.h"
#include "client/widget/gameSetting.h"
#include "client/widget/noticePane.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "engine/ui/Label.h"
#include "records/skins/styles.h"

namespace {

// Joins the click sound to the action, for buttons whose handler doesn't play it.
void onClick(Button& button, Fn tapped) {
    button.tapped.connect(button.scope(), clickSound);
    button.tapped.connect(button.scope(), std::move(tapped));
}

}  // namespace

void PersonalBar::build() {
    buildTop();
    buildRow();
    // Pane and loudspeaker share one node, so that `update` can hide both together.
    notice = &make<Node>();
    noticeP = &notice->make<noticePane>(skin.notice);
    put(*notice, skin.loudspeaker);
    pageChanged(true, false);
}

void PersonalBar::buildTop() {
    put(*this, skin.top).touchable(true);
    put(*this, skin.logo, skin.logoAt, scope().clock());
    put(*this, skin.version, langTranslate("version") + " = " + global.version);

    avatar = &make<HeadIcon>(global.avatarid, skin.avatar);
    avatar->tapped().connect(scope(), [this] { DroppingPopUp::open<PersonalCenter>(*this, skin.centre); });
    nickname = &make<Label>();
    nickname->addStyleName(styles::USER_NAME_LABEL);
    nickname->at(skin.nickname.x, skin.nickname.y);
    // The label takes no touches itself.
    nickname->touchable(false);

    make<MoneyBar>(skin.balance);
    // The button for topping up beside the balance exists only with several wallets. The one in
    // the row below is there in either case.
    if (!lobbyInfo.multiwallet) return;
    auto& add = make<ClipButton>(skin.add);
    add.look().pressedScale = 1.1;
    add.at(skin.addAt.x, skin.addAt.y);
    onClick(add, [this] { LobbyUtil::topUp(*this); });
}

void PersonalBar::buildRow() {
    put(*this, skin.bottom).touchable(true);
    row = &make<Node>();
    Button& topUp = row->make<ClipButton>(skin.topUp);
    Button &service = putGrowing(*row, {skin.service}), &settings = putGrowing(*row, {skin.settings});
    btnCat = &row->make<ClipButton>(skin.kinds);
    onClick(topUp, [this] { LobbyUtil::topUp(*this); });
    onClick(service, [this] { LobbyUtil::liveChat(*this); });
    onClick(settings, [this] { gameSetting::open(*this, nullptr, true); });
    btnCat->tapped.connect(scope(), [this] { homeChosen(); });

    double left = 0;
    // `btnCat` has to stay last: `pageChanged` takes its place as the end of the other three
    // buttons, and hiding it elsewhere in the row would leave a gap.
    for (Button* button : {&topUp, &service, &settings, btnCat}) {
        button->look().pressedScale = 1.12;
        button->look().hoveredScale = 1.05;
        button->x(left);
        left += button->width() + skin.rowGap;
    }
}

void PersonalBar::update() {
    avatar->headNum(global.avatarid);
    // The label is styled and measured again only when the name has changed, not with every
    // balance.
    if (nickname->text() != global.username) showNickname();
    noticeP->update();
    notice->visible(!global.notice.empty());
}

// The nickname shrinks to its plate, since twelve wide letters wouldn't fit.
void PersonalBar::showNickname() {
    constexpr double edge = 12;
    nickname->text(global.username);
    nickname->restyle();
    // The edge is kept free on both sides: a label 200 wide leaves 176 for the name.
    shrinkToWidth(nickname->look().text, global.username, nickname->width() - 2 * edge);
}

void PersonalBar::pageChanged(bool atHome, bool) {
    btnCat->visible(!atHome);
    // At home the row ends before the hidden button and the gap in front of it. With buttons 100
    // wide and gaps of 20, `btnCat` lies at 360, so the length is 340 at home and 460 elsewhere.
    // On a stage 1000 wide the row then starts at 330 or 270.
    const double length = atHome ? btnCat->x() - skin.rowGap : btnCat->x() + btnCat->width();
    row->at((Stage::size.width - length) / 2, skin.rowTop);
}
