#include "client/screens/multiplayer/PlainTable.h"
#include "client/widget/multiplayer/TileRow.h"

#include <algorithm>

namespace multiplayer {

class mj3p_Game : public PlainTable {
public:
    explicit mj3p_Game(const HostSpec& spec) : PlainTable(spec), hand(kept.make<TileRow>(Spot{480, 592})) {
        barMiddle = {480, 424};
        infoAt = {480, 24};
        hand.chosen.connect(scope(), [this](const std::string& tile) { discard(tile); });
    }

private:
    static constexpr Spot countAt{480, 62}, poolAt{222, 142}, lastOfWalls{749, 320};
    static constexpr int poolColumns = 13, bonusColumns = 5, mostInWall = 16;
    static constexpr double poolTile = 43, meldTile = 36, bonusTile = 30, wallTile = 22;
    // By place.
    static constexpr Spot meldsAt[] = {{248, 492}, {790, 252}, {36, 252}},
                          bonusAt[] = {{762, 470}, {790, 160}, {36, 160}}, heldAt[] = {{}, {790, 118}, {36, 118}},
                          windAt[] = {{210, 490}, {618, 42}, {286, 42}};

    void show(const std::string& event, const Json& data) override {
        const Json& players = field(match(), "players");
        hand.show(namesIn(field(entryOf(players, mySeatIndex()), "cards")), textOf(field(match(), "drawn")));
        if (match().is_null()) return;
        for (const Json& player : listOf(players)) showPlayer(player);
        putTag(middle, translate("wall") + " " + textOf(field(match(), "wall")), countAt);
        if (field(match(), "win").is_object()) {
            showWin();
        } else {
            showWalls(int(std::clamp<Money>(numberOf(field(match(), "wall")), 0, 3 * mostInWall)));
            showPool(event == "broadcast_discard" ? &data : nullptr);
        }
        if (event == "deal") {
            hand.deal(centre());
            playSound(sfx::deal);
        }
        if (event == "broadcast_discard") playSound(sfx::play);
        if (event == "broadcast_claim") shout(data);
    }

    // Two tiles high, and taken from the left.
    void showWalls(int tiles) {
        constexpr double pitch = 192;
        for (double x = lastOfWalls.x; tiles > 0; tiles -= mostInWall, x -= pitch)
            for (const int layer : {0, 1}) {
                const int row = (std::min(tiles, mostInWall) + 1 - layer) / 2;
                putTiles(middle, std::vector<std::string>(std::size_t(row), "back"),
                         {x - wallTile * (row - 1), lastOfWalls.y - 7 * layer}, wallTile);
            }
    }

    void showPlayer(const Json& player) {
        const std::size_t place = seats.placeOf(int(numberOf(field(player, "seatindex"))));
        putCentred(middle, "wind/" + textOf(field(player, "wind")), {36, 36}, windAt[place]);
        Spot at = meldsAt[place];
        for (const Json& meld : listOf(field(player, "melds"))) {
            const auto names = namesIn(meld);
            putTiles(middle, names, at, meldTile);
            place == 0 ? at.x += meldTile * (double(names.size()) + 0.3) : at.y += 54;
        }
        putInRows(namesIn(field(player, "bonus")), bonusAt[place], bonusTile, bonusColumns);
        if (place == 0) return;
        putTiles(middle, {"back"}, heldAt[place], 26);
        putWords(middle, "× " + textOf(field(player, "count")), {heldAt[place].x + 34, heldAt[place].y}, 50, 22);
    }

    Node* putInRows(const std::vector<std::string>& names, Spot first, double width, int columns) {
        Node* last = nullptr;
        for (int i = 0; const std::string& name : names) {
            last = &putTiles(middle, {name}, {first.x + width * (i % columns), first.y + 1.4 * width * (i / columns)},
                             width);
            ++i;
        }
        return last;
    }

    // The last discard, which may be claimed, is marked.
    void showPool(const Json* justDiscarded) {
        Node& mark = middle.make<Node>();
        Node* last = putInRows(namesIn(field(match(), "discards")), poolAt, poolTile, poolColumns);
        if (!last) return;
        putCentred(mark, "last", {53, 72}, {last->x(), last->y()});
        if (!justDiscarded) return;
        flyIn(*last, seats.middleOf(int(numberOf(field(*justDiscarded, "seatindex")))));
        mark.alpha(0);
        mark.scope().motion().tween(mark, 0.1, {{Property::alpha, 1}}, {.delay = 0.25});
    }

    void shout(const Json& claim) {
        playSound("claim");
        const Spot seat = seats.middleOf(int(numberOf(field(claim, "seatindex"))));
        putTag(bar, translate(textOf(field(claim, "do"))), {seat.x, seat.y - 46}, 0xffe08a);
    }

    void showWin() {
        const Json& win = field(match(), "win");
        const int seatindex = int(numberOf(field(win, "seatindex")));
        const Json& player = entryOf(field(match(), "players"), seatindex);
        std::vector<std::string> tiles;
        for (const Json& meld : listOf(field(player, "melds")))
            for (const std::string& name : namesIn(meld)) tiles.push_back(name);
        for (const std::string& name : namesIn(field(player, "cards"))) tiles.push_back(name);
        putWords(middle,
                 textOf(field(entryOf(field(table(), "seats"), seatindex), "name")) + ": " + textOf(field(win, "fan")) +
                     " " + translate("fan"),
                 {480, 110}, 540, 34, 0xffe08a);
        putTiles(middle, tiles, {480 - 40 * (double(tiles.size()) - 1) / 2, 174}, 41);
        std::string parts;
        for (const Json& part : listOf(field(win, "parts")))
            parts += (parts.empty() ? "" : "  ·  ") + translate(textOf(field(part, "part"))) + " " +
                     textOf(field(part, "fan"));
        putWords(middle, parts, {480, 234}, 560, 22);
    }

    // ---- his turn

    // What he may do beside discarding: a button each, and over it the tiles that it concerns.
    void offer(const Json& legal) override {
        moves = listOf(field(legal, "moves"));
        std::vector<Choice> choices;
        std::vector<std::vector<std::string>> tiles;
        for (const Json& one : moves) {
            const std::string what = textOf(field(one, "do"));
            if (what == "discard") continue;
            choices.push_back({what == "pass" ? Hue::stop : Hue::go, translate(what), [this, one] { move(one); }});
            tiles.push_back(namesIn(field(one, "tiles")));
        }
        if (choices.empty()) return void(putTag(bar, translate("discard_hint"), barMiddle));
        for (std::size_t i = 0; const Button* button : putChoices(std::move(choices), 150)) {
            const double count = std::max(1., double(tiles[i].size())), width = std::min(39., button->width() / count);
            const double middle = button->x() + button->width() / 2;
            putTiles(bar, tiles[i++], {middle - width * (count - 1) / 2, barMiddle.y - 62}, width);
        }
    }

    void discard(const std::string& tile) {
        const Json wanted{{"do", "discard"}, {"tiles", {tile}}};
        if (myTurn() && std::count(moves.begin(), moves.end(), wanted) > 0) move(wanted);
    }

    TileRow& hand;
    Json moves = Json::array();
};

extern const TableMaker casino_mahjongmy_multiplayer = tableOf<mj3p_Game>;

}  // namespace multiplayer
