/*
 * Draws a player's portrait in a frame, and builds the list of portraits to choose from. The rows
 * of the list are HeadIcons too, each with a mark that shows while the row is selected. A choice
 * goes to the server through changeAccount(), and the list stays locked until the answer comes.
 * The icon is then set from global.avatarid, which changes only if the server accepts.
 */
#include "client/widget/account/HeadIcon.h"

#include "client/global.h"
#include "client/manager/changeAccount.h"
#include "client/parameters/lobbyInfo.h"
#include "client/widget/popUp.h"
#include "client/widget/put.h"
#include "engine/ui/List.h"
#include "records/skins/styles.h"

namespace {

constexpr int avatars = int(std::size(portraits));
constexpr double frameSide = portraitFrame.size.width, rim = (frameSide - portraitSize.width) / 2;

// The larger of icon and mark sets the size, so that both fit. With an icon of 80 and a mark of
// 100, an item is 100 wide and the icon sits 10 in from each edge.
double sideOfItem(const AvatarListSkin& skin) { return std::max(skin.icon, skin.chosen.size.width); }

class HeadIconItem : public List<int>::ItemRow {
public:
    explicit HeadIconItem(const AvatarListSkin& skin)
        : headIcon(make<HeadIcon>(
              1, Area{(sideOfItem(skin) - skin.icon) / 2, (sideOfItem(skin) - skin.icon) / 2, skin.icon, skin.icon})),
          mark(make<Node>()) {
        // A skin without a picture for the chosen item gets no tick either, and the mark stays an
        // empty node.
        if (!skin.chosen) return;
        const double side = sideOfItem(skin);
        put(mark, Placed{skin.chosen});
        put(mark, {skin.tick, {side - 10 - skin.tick.size.width, side - 2 - skin.tick.size.height}});
    }

protected:
    // The constructor's portrait 1 only fills the place until the row gets its item here.
    void show(const List<int>::Item& number) override { headIcon.headNum(*number); }

    void layOut() override {
        ListRow::layOut();
        mark.visible(selected());
    }

private:
    HeadIcon& headIcon;
    Node& mark;
};

}  // namespace

// Everything is put in the frame's own measures, and then the whole node is scaled. Only the width
// of the place counts for that: half of frameSide gives a scale of 0.5.
HeadIcon::HeadIcon(int first, const Area& place) : portrait(put(*this, {portraits[0], {rim, rim}})) {
    put(*this, Placed{portraitFrame});
    at(place.x, place.y);
    scale(place.width / frameSide);
    headNum(first);
}

// The number is kept as given, even if no portrait has it. After headNum(0) the first portrait is
// shown, but headNum() returns 0.
void HeadIcon::headNum(int to) {
    number = to;
    portrait.texture(skinOf(portraits[to >= 1 && to <= avatars ? to - 1 : 0]).picture);
}

Signal<>& HeadIcon::tapped() {
    if (!button) {
        button = &add(unthemed<Button>());
        // The button lies inside the scaled node, so it takes the unscaled side of the frame.
        button->size(frameSide, frameSide);
        button->tapped.connect(scope(), clickSound);
    }
    return button->tapped;
}

// The list keeps references to the skin and the icon, so both must outlive it.
void putAvatarList(Node& into, const AvatarListSkin& skin, int selected, HeadIcon& icon, Fn saved) {
    if (skin.background) put(into, skin.background, skin.at);
    auto& list = into.make<List<int>>([&skin] { return std::make_unique<HeadIconItem>(skin); });
    if (skin.sideways) {
        list.layout(
            Row{.gap = skin.gap, .padding = Padding::sides((skin.at.height - sideOfItem(skin)) / 2, skin.ends)});
        list.axis(Scroller::Axis::across);
    } else {
        list.layout(Tiles{.gapAcross = skin.gap, .gapDown = skin.gap});
    }
    list.bar(skin.sideways ? Scroller::Bar::none : Scroller::Bar::always);
    list.rowStyle(styles::NO_ITEM_RENDERER);
    list.rowSize({sideOfItem(skin), sideOfItem(skin)});
    list.size(skin.at.width, skin.at.height);
    list.at(skin.at.x, skin.at.y);

    std::vector<List<int>::Item> numbers;
    for (int number = 1; number <= avatars; ++number) numbers.push_back(std::make_shared<int>(number));
    list.items(std::move(numbers));
    // Numbers begin at 1 and rows at 0. A number outside the range, such as 0, selects nothing.
    // This happens before `changed` is connected, so the first selection can't send a request.
    if (selected >= 1 && selected <= avatars) list.select(selected - 1);
    list.changed.connect(list.scope(), [&list, &icon, saved = std::move(saved)](const auto& number) {
        // There is no item when the selection is cleared, as happens below after a refusal, and
        // then nothing may be sent.
        if (!number) return;
        clickSound();
        // A second choice can't be sent while the first waits for its answer.
        list.touchable(false);
        createLoadingMc(icon, Spot{frameSide / 2, frameSide / 2});
        const auto stored = [number = *number] {
            global.avatarid = number;
            lobbyInfo.updateLobbyCredit();
        };
        changeAccount(list.scope(), "avatar", {{"avatarid", *number}}, stored, [&list, &icon, saved](bool accepted) {
            list.touchable(true);
            removeLoadingMC(icon);
            icon.headNum(global.avatarid);
            if (!accepted) return list.clearSelection();  // so that the player can tap the same one again
            if (saved) saved();
        });
    });
}
