#include "client/widget/multiplayer/TileRow.h"
#include "records/Mahjong.h"
#include "tour/multiplayer/TableVisit.h"

namespace multiplayer::casino_mahjongmy_multiplayer_tour {

class MahjongVisit : public TableVisit {
public:
    using TableVisit::TableVisit;

private:
    void move(const Json& move) override {
        const std::string what = move.at("do");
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
    }

    void mustShow(const Json& tiles) {
        for (const std::string& tile : namesIn(tiles)) visit.must(shows(mahjongPicture(tile)), tile + " isn't shown");
    }
};

void visit(Visit& visit) { MahjongVisit(visit).play(); }

}  // namespace multiplayer::casino_mahjongmy_multiplayer_tour
