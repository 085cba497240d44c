/*
 * Builds the home page once from its skin and afterwards changes it in place. The constructor
 * makes a button for each game of the skin, whether or not the server lists it; `updateButtons`
 * then hides, enables and moves these buttons, and `update` copies portrait and balance from
 * `global`. A tap on a game just sends its id through `join`.
 */
#include "client/screens/rooms/RoomHomePage.h"

#include "client/global.h"
#include "client/widget/account/HeadIcon.h"
#include "client/widget/gameSetting.h"
#include "client/widget/put.h"
#include "client/widget/Score.h"

#include <algorithm>

RoomHomePage::RoomHomePage(const RoomHomeSkin& skin) : skin(skin) {
    put(*this, Placed{skin.background});
    put(*this, skin.logo, skin.logoAt, scope().clock());
    for (const Placed& part : {skin.plate, skin.coin, skin.add}) put(*this, part);
    headIcon = &make<HeadIcon>(global.avatarid, skin.avatar);
    balance = &make<Score>(skin.digits);
    // The buttons' handlers keep references to the games in the skin, so the skin has to outlive
    // the page.
    for (const RoomColumn& column : skin.columns)
        for (const RoomGame& game : column.games)
            buttons[game.gameid] =
                &putButton(*this, {.up = game.button, .pressedScale = 1.02}, [this, &game] { join(game.gameid); });
    putButton(*this, skin.settings, [this] { gameSetting::open(*this, nullptr, true); });
}

void RoomHomePage::update() {
    headIcon->headNum(global.avatarid);
    balance->value(global.credit);
    const auto [x, y, width, height] = skin.balance;
    balance->centreAt({x + width / 2, y + height / 2}, width);
}

void RoomHomePage::updateButtons(std::span<const GameEntry> entries) {
    for (const RoomColumn& column : skin.columns) {
        // Moves down only past visible buttons, so a hidden game leaves no gap in its column.
        double top = column.at.y;
        for (const RoomGame& game : column.games) {
            // Inactive entries are passed over rather than ending the search: a game that is
            // listed first as inactive and then as active is shown.
            const auto entry = std::ranges::find_if(
                entries, [&](const GameEntry& one) { return one.gameid == game.gameid && one.status != "inactive"; });
            Node& button = *buttons.at(game.gameid);
            button.visible(entry != entries.end());
            if (!button.visible()) continue;
            // A listed game that isn't active, such as one in maintenance, keeps its place but
            // can't be chosen.
            allow(button, entry->active());
            button.at(column.at.x, top);
            top += game.button.size.height + column.gap;
        }
    }
}
