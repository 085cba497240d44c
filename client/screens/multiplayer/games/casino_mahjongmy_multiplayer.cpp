#include "client/screens/multiplayer/PlainTable.h"
#include "client/widget/multiplayer/examples.h"
#include "client/widget/multiplayer/MahjongTiles.h"

#include <algorithm>

namespace multiplayer {

class mj3p_Game : public PlainTable {
public:
    explicit mj3p_Game(const MultiplayerSpec& spec) : PlainTable(spec), hand(kept.make<MahjongTiles>(Spot{424, 592})) {
        barMiddle = {480, 424};
        infoAt = {480, 24};
        ownIncomeAt = {480, 380};  // below the discards, and below the list of what a winning hand is worth
        hand.chosen.connect(scope(), [this](const std::string& tile) { discard(tile); });
    }

private:
    static constexpr Spot countAt{480, 62}, poolAt{290, 178};
    static constexpr int poolColumns = 11, bonusColumns = 4, mostInWalls = 48;
    static constexpr double poolTile = 38, meldTile = 40, wallTile = 30;
    // One for each seat, the player's own first.
    static constexpr Spot meldsAt[] = {{}, {792, 274}, {46, 274}}, bonusAt[] = {{254, 490}, {792, 162}, {46, 162}},
                          heldAt[] = {{}, {790, 118}, {44, 118}}, windAt[] = {{210, 490}, {618, 42}, {286, 42}};

    struct Player {
        Names cards;  // only the tiles that this client's player may see
        std::vector<Names> melds;
        Names bonus;
        std::string wind;
        int count = 0;
        void read(const Fields& fields) {
            fields("cards", cards)("melds", melds)("bonus", bonus)("wind", wind)("count", count);
        }
    };
    struct Part {
        std::string part, fan;
        void read(const Fields& fields) { fields("part", part)("fan", fan); }
    };
    struct Move {
        std::string what;
        Names tiles;
        void read(const Fields& fields) { fields("do", what)("tiles", tiles); }
        bool operator==(const Move&) const = default;
    };
    BySeat<Player> players;
    Names discards;
    // `drawn`: the tile that the player has drawn last. `claimed`: the kind of set for which a player has just claimed
    // a discard, such as a pung.
    std::string drawn, claimed;
    int wall = 0;
    int winner = 0;   // 0: nobody
    std::string fan;  // what the winner's hand is worth
    std::vector<Part> parts;
    std::vector<Move> moves;  // what the player may do

    void read(const Fields& match, const Fields& legal, const Fields& event) override {
        match("players", players)("discards", discards)("drawn", drawn)("wall", wall, mostInWalls);
        match["win"]("seatindex", winner)("fan", fan)("parts", parts);
        legal("moves", moves);
        event("do", claimed);
    }

    void putOnEmptyTable(Node& into) override {
        putFan(into, {"tile/red", "tile/green", "tile/white", "tile/east", "tile/dot1"}, {78, 111}, {480, 300});
    }

    double putGuide(Node& panel, const Area& room) override {
        return putExamples(panel, room,
                           {{translate("pung"), {"tile/red", "tile/red", "tile/red"}},
                            {translate("kong"), {"tile/east", "tile/east", "tile/east", "tile/east"}},
                            {translate("chow"), {"tile/dot2", "tile/dot3", "tile/dot4"}},
                            {translate("joker"), {"tile/joker"}}},
                           {.size = {43, 61}, .pitch = 43});
    }

    void show(const Event& event) override {
        hand.show(entryOf(players, mySeatIndex()).cards, drawn);
        if (players.empty()) return;
        for (const auto& [seatindex, player] : players) showPlayer(player, seats.placeOf(seatindex));
        putTag(middle, translate("wall") + " " + std::to_string(wall), countAt);
        if (winner > 0) {
            showWin();
        } else {
            showWalls();
            showPool(event);
        }
        if (event == news::deal) {
            hand.deal(centre());
            playSound(sfx::deal);
        }
        if (event == news::discard) playSound(sfx::play);
        if (event == news::claim) shout(seats.middleOf(event.seat));
    }

    // Shows the walls around the discards, two tiles high. The side towards the player is open.
    void showWalls() {
        std::vector<std::pair<Spot, int>> stacks;
        for (int taken = (mostInWalls - wall) / 2, left = wall; left > 0; ++taken) {
            const int height = left % 2 ? 1 : 2;
            stacks.push_back({stackAt(taken), height});
            left -= height;
        }
        // The stacks at the back are added first, so that the stacks in front cover them.
        std::ranges::stable_sort(stacks, {}, [](const auto& stack) { return stack.first.y; });
        for (const auto& [at, height] : stacks)
            for (int layer = 0; layer < height; ++layer) putTiles(middle, {"back"}, {at.x, at.y - 8 * layer}, wallTile);
    }

    // The stacks are numbered alternately from both ends, so that the walls shrink at both ends. New tiles come from
    // one end, and tiles that replace a flower from the other.
    static Spot stackAt(int number) {
        constexpr int aside = 5, across = mostInWalls / 2 - 2 * aside;
        constexpr double pitch = wallTile + 1, down = 34, top = 122, half = pitch * (across + 1) / 2;
        const int fromEnd = number / 2;
        const double side = number % 2 ? 1 : -1;
        if (fromEnd < aside) return {480 + side * half, top + down * (aside - 1 - fromEnd)};
        return {480 + side * (half - pitch * (fromEnd - aside + 1)), top};
    }

    void showPlayer(const Player& player, std::size_t place) {
        putCentred(middle, "wind/" + player.wind, {36, 36}, windAt[place]);
        if (place == 0) return showOwn(player);
        putInRows(player.bonus, bonusAt[place], meldTile, bonusColumns);
        Spot at = meldsAt[place];
        for (const Names& meld : player.melds) {
            putTiles(middle, meld, at, meldTile);
            at.y += 1.4 * meldTile;
        }
        putTiles(middle, {"back"}, heldAt[place], 26);
        putWords(middle, "× " + std::to_string(player.count), {heldAt[place].x + 34, heldAt[place].y}, 50, 22);
    }

    // Shows the player's melds beside his plate, as large as the space between the plate and a figure allows.
    void showOwn(const Player& player) {
        constexpr double room = 575, gap = 0.15;
        double tiles = double(player.bonus.size()) + gap;
        for (const Names& meld : player.melds) tiles += double(meld.size()) + gap;
        const double width = std::min(46., room / tiles);
        Spot at = bonusAt[0];
        putTiles(middle, player.bonus, at, width);
        if (!player.bonus.empty()) at.x += width * (double(player.bonus.size()) + gap);
        for (const Names& meld : player.melds) {
            putTiles(middle, meld, at, width);
            at.x += width * (double(meld.size()) + gap);
        }
    }

    Node* putInRows(const Names& names, Spot first, double width, int columns) {
        Node* last = nullptr;
        for (int i = 0; const std::string& name : names) {
            last = &putTiles(middle, {name}, {first.x + width * (i % columns), first.y + 1.4 * width * (i / columns)},
                             width);
            ++i;
        }
        return last;
    }

    // Shows the discards, and marks the last one, which may be claimed.
    void showPool(const Event& event) {
        Node& mark = middle.make<Node>();
        Node* last = putInRows(discards, poolAt, poolTile, poolColumns);
        if (!last) return;
        putCentred(mark, "last", {48, 66}, {last->x(), last->y()});
        if (event != news::discard) return;
        flyIn(*last, seats.middleOf(event.seat));
        mark.alpha(0);
        mark.scope().clock().tween(mark, 0.1, {{Property::alpha, 1}}, {.delay = 0.25});
    }

    void shout(Spot seat) {
        playSound("claim");
        const double towardsMiddle = seat.y < centre().y ? 46 : -46;
        putTag(bar, translate(claimed), {seat.x, seat.y + towardsMiddle}, 0xffe08a, 18);
    }

    // Shows the winner's tiles and what they are worth, between the flowers of the players at both sides.
    void showWin() {
        constexpr double room = 568;
        const Player& player = entryOf(players, winner);
        Names tiles;
        for (const Names& meld : player.melds) std::ranges::copy(meld, std::back_inserter(tiles));
        std::ranges::copy(player.cards, std::back_inserter(tiles));
        putWords(middle, entryOf(table().seats, winner).name + ": " + fan + " " + translate("fan"), {480, 110}, 540, 34,
                 0xffe08a);
        const double width = std::min(52., room / double(std::max<std::size_t>(1, tiles.size())));
        putTiles(middle, tiles, {480 - width * (double(tiles.size()) - 1) / 2, 182}, width);
        std::string sum;
        for (const auto& [part, worth] : parts) sum += (sum.empty() ? "" : "  ·  ") + translate(part) + " " + worth;
        putWords(middle, sum, {480, 236}, room, 24);
    }

    // ---- the player's turn

    // Puts a button for each move besides discarding, and the tiles of the move above the button. If a player can make
    // several chows or kongs, the further ones take the next free places.
    void offer() override {
        constexpr std::string_view order[] = {claims::pass, claims::chow, claims::pung, claims::kong, claims::win};
        std::vector<Choice> choices(std::size(order));
        std::vector<Names> tiles(std::size(order));
        for (const Move& one : moves) {
            if (one.what == claims::discard) continue;
            auto place = std::size_t(std::ranges::find(order, one.what) - order);
            while (place < choices.size() && choices[place].chosen) ++place;
            choices.resize(std::max(choices.size(), place + 1));
            tiles.resize(choices.size());
            choices[place] = {one.what == claims::pass ? Hue::stop : Hue::go, translate(one.what),
                              [this, one] { playMove(one); }};
            tiles[place] = one.tiles;
        }
        if (std::ranges::none_of(choices, [](const Choice& one) { return bool(one.chosen); }))
            return void(putTag(bar, translate("discard_hint"), barMiddle));
        for (std::size_t i = 0; const Button* button : putChoices(std::move(choices), 106)) {
            const Names& own = tiles[i++];
            if (!button) continue;
            const double count = std::max(1., double(own.size())), width = std::min(39., button->width() / count);
            const double middle = button->x() + button->width() / 2;
            putTiles(bar, own, {middle - width * (count - 1) / 2, barMiddle.y - 62}, width);
        }
    }

    void discard(const std::string& tile) {
        const Move wanted{std::string(claims::discard), {tile}};
        if (myTurn() && std::ranges::count(moves, wanted) > 0) playMove(wanted);
    }

    void playMove(const Move& one) { makeMove({{"do", one.what}, {"tiles", one.tiles}}); }

    MahjongTiles& hand;
};

extern const TableMaker casino_mahjongmy_multiplayer = tableOf<mj3p_Game>;

}  // namespace multiplayer
