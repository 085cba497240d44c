#include "client/assets.h"
#include "client/widget/multiplayer/MahjongTiles.h"
#include "records/Mahjong.h"
#include "tour/multiplayer/TableVisit.h"

namespace multiplayer::casino_mahjongmy_multiplayer_tour {

class MahjongVisit : public TableVisit {
public:
    using TableVisit::TableVisit;

private:
    // East throws white, the next player pungs it, and the last one wins by the tile that he draws.
    static constexpr const char* deck =
        "deck dot1 dot1 dot1 dot2 dot2 dot2 dot3 dot3 dot3 dot5 dot5 dot5 dot7"
        " white white red red red green green green east east dot9 dot9 dot4"
        " animal1 animal2 dot6 dot6 dot6 dot8 dot8 dot8 west west west south south south dot7"
        " white dot7";

    // The seat of East moves on, so the player sits at all three places in turn.
    void playGame() override {
        TableVisit::playGame();
        done.clear();
        for (const char* next : {deck, deck, deck, "even"}) playHand(next);
        must(done.contains("pung") && done.contains("win"),
             "the player doesn't claim a tile, or doesn't win by his own");
        must(playHand("") == 0 && table().at("match").at("wall") == 0, "the wall doesn't run out");
        visit.savePicture("empty wall");
    }

    void move(const Json& move) override {
        const std::string what = move.at("do");
        const bool first = done.insert(what).second;
        if (first && what != "discard") visit.savePicture(what);
        if (what != "discard") return pressFor(move);
        const std::string tile = move.at("tiles").front();
        for (int taps = 0; taps < 2; ++taps) tapAt(world.find<MahjongTiles>()->spotOf(tile));
        must(world.hears(sfx::play), "the player's tile falls silently");
    }

    // If several chows are possible, each has a button, in the order of the server's offer. `find` begins at the last
    // button.
    void pressFor(const Json& move) {
        const std::string label = translate(move.at("do").get<std::string>());
        std::ptrdiff_t after = 0;
        for (const Json& other : table().at("legal").at("moves"))
            after = other == move ? 0 : after + (other.at("do") == move.at("do"));
        Node* button = world.find([&](Node& node) {
            const auto* one = dynamic_cast<Button*>(&node);
            return one && one->label() == label && after-- == 0;
        });
        must(button, "there is no button " + label);
        const Rect own = button->bounds(world.stage.root());
        for (const std::string& tile : namesIn(field(move, "tiles")))
            must(shows(mahjongPicture(tile), within({own.x, own.y - 110, own.width, 110})),
                 tile + " isn't shown over " + label);
        must(world.stage.tap(*button), label + " is out of reach");
    }

    void judgeOthersMove() override { judge(); }
    void judge() override {
        const Json& match = table().at("match");
        for (const Json& player : match.at("players")) judgePlayer(player);
        for (const std::string& tile : namesIn(match.at("discards")))
            must(shows(mahjongPicture(tile), pool), tile + " isn't shown in the pool");
        judgeLast(namesIn(match.at("discards")));
        must(world.sees(translate("wall") + " " + match.at("wall").dump()) &&
                 // The hand of each other player shows one tile back, too.
                 count(mahjongBack.key) == match.at("wall").get<int>() + 2,
             "the walls have another number of tiles than the server's");
    }

    // The latest discard, which other players may claim, must be marked. Among equal tiles it is the one that lies
    // last.
    void judgeLast(const Names& discards) const {
        if (discards.empty() || !field(table(), "match", "win").is_null()) return;
        const Node* last = nullptr;
        const Texture picture = assets.gameAssetsManager.texture(mahjongPicture(discards.back()));
        eachVisible<Image>(world.stage.root(), [&](const Image& image) {
            const auto place = [](const Node& node) { return std::pair(middleOf(node).y, middleOf(node).x); };
            if (image.texture() == picture && pool(image) && (!last || place(*last) < place(image))) last = &image;
        });
        must(last && shows("last", near(*last, {6, 6})), "another discard is marked as the last");
    }

    // A player's seat may show a call, such as "pung", only if the player has laid such tiles.
    void judgeSeats() override {
        TableVisit::judgeSeats();
        // The parts of a win, which are shown now, have the same names as calls.
        if (!field(table(), "match", "win").is_null()) return;
        for (const Json& player : listOf(field(table(), "match", "players")))
            for (const char* call : {"chow", "pung", "kong"}) {
                const auto isOne = [&](const Json& meld) {
                    return call == std::string_view(meld.size() == 4           ? "kong"
                                                    : meld.at(0) == meld.at(1) ? "pung"
                                                                               : "chow");
                };
                must(std::ranges::any_of(player.at("melds"), isOne) ||
                         !world.sees(translate(call), at(player.at("seatindex"))),
                     std::string(call) + " is called from another seat");
            }
    }

    void judgePlayer(const Json& player) const {
        const Json& seat = player.at("seatindex");
        const bool own = seat == table().at("seatindex");
        const std::string whose = "of seat " + seat.dump();
        constexpr Rect sides[] = {{0, 440, 960, 200}, {760, 90, 200, 340}, {0, 90, 200, 340}};
        const Where his = within(sides[placeOf(seat)]);
        const auto mustShow = [&](const Json& tiles, const Where& place) {
            Names pictures = namesIn(tiles);
            std::ranges::transform(pictures, pictures.begin(), mahjongPicture);
            for (const std::string& picture : pictures)
                must(shows(picture, place), picture + " " + whose + " isn't shown there");
        };
        if (own) mustShow(player.at("cards"), in(*world.find<MahjongTiles>()));
        mustShow(player.at("bonus"), his);
        for (const Json& meld : player.at("melds")) mustShow(meld, his);
        must(shows("wind/" + textOf(player.at("wind")), at(seat)), "another wind is shown than that " + whose);
        must(own || world.sees("× " + player.at("count").dump(), his), "the number of tiles " + whose + " is wrong");
    }

    // The winner must be named, with the worth of his hand and of each part of it.
    void judgeEnd() override {
        const Json& win = field(table(), "match", "win");
        if (win.is_null()) return;
        const std::string name = entryOf(table().at("seats"), win.at("seatindex")).at("name");
        must(world.sees(name + ": " + textOf(win.at("fan")) + " " + translate("fan"), within({200, 90, 560, 40})),
             name + " isn't named as the winner, or with another worth");
        const Json& winner = entryOf(table().at("match").at("players"), win.at("seatindex"));
        Names tiles = namesIn(winner.at("cards"));
        for (const Json& meld : winner.at("melds")) std::ranges::copy(namesIn(meld), std::back_inserter(tiles));
        for (const std::string& tile : tiles)
            must(shows(mahjongPicture(tile), within({100, 140, 760, 68})), tile + " isn't shown with the hand");
        for (const Json& part : win.at("parts"))
            must(world.sees(translate(textOf(part.at("part"))) + " " + textOf(part.at("fan"))),
                 textOf(part.at("part")) + " isn't shown with its worth");
    }

    const Where pool = within({262, 150, 436, 200});
    std::set<std::string> done;
};

void visit(Visit& visit) { MahjongVisit(visit).play(); }

}  // namespace multiplayer::casino_mahjongmy_multiplayer_tour
