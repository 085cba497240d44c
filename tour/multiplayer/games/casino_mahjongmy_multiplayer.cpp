#include "client/assets.h"
#include "client/widget/multiplayer/TileRow.h"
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

    // East moves on, so he takes all three places.
    void playGame() override {
        TableVisit::playGame();
        done.clear();
        for (const char* next : {deck, deck, deck, "even"}) playHand(next);
        visit.must(done.contains("pung") && done.contains("win"), "he neither claims a tile nor wins by his own");
        visit.must(playHand("") == 0 && table().at("match").at("wall") == 0, "the wall doesn't run out");
        visit.shot("empty wall");
    }

    void move(const Json& move) override {
        const std::string what = move.at("do");
        done.insert(what);
        if (what != "discard") return pressFor(move);
        const std::string tile = move.at("tiles").front();
        for (int taps = 0; taps < 2; ++taps) tapAt(world.find<TileRow>()->spotOf(tile));
    }

    // Several chows have a button each, in the order in which they are offered.
    void pressFor(const Json& move) {
        const std::string label = translate(move.at("do").get<std::string>());
        std::ptrdiff_t before = 0;
        for (const Json& other : table().at("legal").at("moves")) {
            if (other == move) break;
            before += other.at("do") == move.at("do");
        }
        Node* button = world.find([&](Node& node) {
            const auto* one = dynamic_cast<Button*>(&node);
            return one && one->label() == label && before-- == 0;
        });
        visit.must(button && world.stage.tap(*button), "there is no button " + label);
    }

    void judge() override {
        const Json& match = table().at("match");
        for (const Json& player : match.at("players")) {
            for (const char* seen : {"cards", "bonus"}) mustShow(field(player, seen));
            for (const Json& meld : player.at("melds")) mustShow(meld);
        }
        mustShow(match.at("discards"));
        visit.must(backs() == match.at("wall").get<int>() + 2, "the walls have other tiles than the server's");
    }

    void judgeEnd() override {
        const Json& winner = field(table(), "match", "win", "seatindex");
        if (winner.is_null()) return;
        const std::string name = entryOf(table().at("seats"), winner).at("name");
        visit.must(world.sees(name + ": ", within({200, 90, 560, 40})), name + " isn't told to have won");
    }

    // Those of the walls, and one that stands for each other player's hand.
    int backs() const {
        const Texture back = assets.gameAssetsManager.texture(mahjongBack.key);
        int count = 0;
        world.find([&](Node& node) {
            const auto* image = dynamic_cast<Image*>(&node);
            count += image && image->texture() == back;
            return false;
        });
        return count;
    }

    void mustShow(const Json& tiles) {
        for (const std::string& tile : namesIn(tiles)) visit.must(shows(mahjongPicture(tile)), tile + " isn't shown");
    }

    std::set<std::string> done;
};

void visit(Visit& visit) { MahjongVisit(visit).play(); }

}  // namespace multiplayer::casino_mahjongmy_multiplayer_tour
