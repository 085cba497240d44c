/*
 * Plays a game in which domino tiles are laid to the left or right end of a chain, and judges the
 * screen by the table's data. beReady() keeps the incomes of the hand before, and judge() uses
 * them later to check who begins. judge() also follows the chain from its first tile, with Laid
 * measuring on the stage whether neighbours touch and match. The result is judged by the incomes
 * too: who is named as the winner, and from whom coins fly.
 */
#include "client/assets.h"
#include "engine/ui/Alert.h"
#include "records/Dominoes.h"
#include "tour/multiplayer/TableVisit.h"

namespace multiplayer::p2p_gaple_multiplayer_tour {

class GapleVisit : public TableVisit {
public:
    using TableVisit::TableVisit;

private:
    void beReady() override {
        // Has to be kept before the next hand is judged. As long as it is null, judge() skips the
        // question who may begin.
        lastIncomes = field(table(), "incomes");
        // Checked in one direction only: the word must not stand at a seat that isn't ready, but a
        // ready seat without it passes.
        for (const Json& seat : table().at("seats"))
            must(seat.at("status") == int(Presence::ready) || flagOf(field(table(), "playing")) ||
                     !world.sees(translate("ready"), before(seat.at("seatindex"))),
                 seat.dump() + " is shown to be ready");
        if (!tryToPress(translate("ready"))) TableVisit::beReady();
    }

    Node& tileNamed(const std::string& name) {
        // Tiles are recognised by their texture, so the name must be one that the asset manager
        // knows. The reference points into the scene and is good only while that node lives.
        Node* tile = world.find([&](Node& node) {
            const auto* image = dynamic_cast<Image*>(&node);
            return image && image->texture() == assets.gameAssetsManager.texture(name);
        });
        must(tile, name + " isn't shown");
        return *tile;
    }

    void move(const Json& move) override {
        const Node& tile = tileNamed(move.at("card"));
        tapAt({tile.x(), tile.y()});
        // The result is ignored on purpose of the flow: a move passes as well if no arrow is there
        // to be pressed.
        tryToPress(move.at("type") == "left" ? "◀" : "▶");
        world.run(1);
    }

    struct Laid {
        const Node* tile;
        std::string name;

        // The middle of one half, at a quarter or three quarters of the tile's height: 20 or 60
        // for a height of 80. Going through toStage() makes tiles comparable that are turned
        // differently.
        Point half(int which) const {
            const Rect own = tile->bounds(*tile);
            return tile->toStage({own.x + own.width / 2, own.y + own.height * (1 + 2 * which) / 4});
        }
        // Whether two tiles touch, and have the same pips where they do.
        bool fits(const Laid& other) const {
            // Only halves nearer than one tile's height count, so tiles that lie apart never fit.
            // With two tiles of height 80 end to end, the facing halves are 40 apart and the other
            // pairs 80 or 120, so the facing pips decide.
            double nearest = tile->height();
            bool same = false;
            for (const int own : {0, 1})
                for (const int its : {0, 1}) {
                    const Point from = half(own), to = other.half(its);
                    const double distance = std::hypot(from.x - to.x, from.y - to.y);
                    if (distance < nearest)
                        nearest = distance, same = name[2 * std::size_t(own)] == other.name[2 * std::size_t(its)];
                }
            return same;
        }
    };

    // Coins may fly only from players who have lost.
    void judgeEnd() override {
        const auto flies = [this] { return shows("coin"); };
        must(world.runUntil(flies, 3), "nobody pays the winner");
        for (const Json& one : table().at("incomes"))
            must(!shows("coin", at(one.at("seatindex"))) || one.at("income") < 0, "coins fly from seat " + one.dump());
    }

    void judgeResult() override {
        // The player's own seat is left out; at the others the word must stand exactly where the
        // income is above 0.
        for (const Json& one : table().at("incomes"))
            must(one.at("seatindex") == table().at("seatindex") ||
                     world.sees(translate("winner"), before(one.at("seatindex"))) == (one.at("income") > 0),
                 "another is named as the winner than seat " + one.dump());
    }

    bool liesAtPlate(const Json& seat, const Node& thing) const override { return heldBy(seat)(thing); }

    static bool passes(const News& one) {
        return one.event == news::next && field(one.data, "game", "status") == int(gaple::Next::passes);
    }
    std::string soundOf(const News& one, const Json& last) const override {
        return passes(one) ? "gaple_pass_1" : TableVisit::soundOf(one, last);
    }
    void judgeNews(const News& one, const Json& last) const override {
        TableVisit::judgeNews(one, last);
        must(!passes(one) || shows("pass", before(one.seat)), "seat " + one.seat.dump() + " isn't marked to pass");
    }

    Where heldBy(const Json& seat) const {
        // The index is the seat's place on the screen as placeOf() tells it, not its number at the
        // table, and must be from 0 to 3.
        constexpr Rect tiles[] = {{270, 500, 420, 140}, {770, 170, 190, 110}, {570, 0, 190, 100}, {0, 170, 190, 110}};
        return within(tiles[placeOf(seat)]);
    }

    void judge() override {
        // The button is tapped to see that nothing comes of it: the table must stay, and no alert
        // may open.
        world.tapPicture(backButton.key);
        world.run(0.1);
        must(atTable() && !world.find<Alert>(), "the player can leave in mid-round");
        const Json& match = table().at("match");
        must(lastIncomes.is_null() || entryOf(lastIncomes, match.at("bankerseat")).at("income") > 0,
             "another player begins than has won the last hand");
        std::map<std::string, Laid> tips;
        // The entries must come in the order in which they were laid. The first tile is both ends
        // at once; each later one is compared with the end it was laid to, and then takes its
        // place there. After A, B to the left and C to the right, both B and C are compared with
        // A, and a further tile to the left with B.
        for (const Json& one : match.at("chain")) {
            const Laid laid{&tileNamed(one.at("card")), one.at("card")};
            if (tips.empty())
                tips = {{"left", laid}, {"right", laid}};
            else
                must(laid.fits(std::exchange(tips.at(one.at("type")), laid)), laid.name + " doesn't fit the chain");
        }
        for (const Json& player : match.at("players")) {
            const Json& seat = player.at("seatindex");
            must(player.contains("cards") || count(cardback.key, heldBy(seat)) == player.at("cardsnum"),
                 "seat " + seat.dump() + " holds another number of tiles");
            must(shows("dealer", at(seat)) == (seat == match.at("bankerseat")),
                 "another player is marked to have begun");
        }
        // The moves must be present, so this can run only while the table offers some to the
        // player. A tile has to be darkened exactly if no move names it; one that fits both ends
        // may be named twice.
        const Json& moves = table().at("legal").at("operate");
        for (const std::string& tile : namesIn(entryOf(match.at("players"), table().at("seatindex")).at("cards")))
            must((tileNamed(tile).tone().brightness < 0) ==
                     std::ranges::none_of(moves, [&](const Json& one) { return one.at("card") == tile; }),
                 tile + " looks as if it fitted and doesn't, or the other way round");
        if (table().at("match").at("chain").size() > 16) visit.savePicture("chain");
    }

    Json lastIncomes;
};

void visit(Visit& visit) { GapleVisit(visit).play(); }

}  // namespace multiplayer::p2p_gaple_multiplayer_tour
