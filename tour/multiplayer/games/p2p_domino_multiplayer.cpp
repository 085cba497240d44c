/*
 * Plays a betting table for a hand of domino tiles and compares the screen with the table's data
 * after moves. BettingVisit brings the course of the game. The class here adds how a seat is taken
 * and which tiles, tile backs, worth and dealer mark must be seen. All expectations are read from
 * table(), so a check holds only for the moment when it runs.
 */
#include "client/global.h"
#include "records/Dominoes.h"
#include "rules/domino/hands.h"
#include "tour/multiplayer/BettingVisit.h"

namespace multiplayer::p2p_domino_multiplayer_tour {

class DominoVisit : public BettingVisit {
public:
    using BettingVisit::BettingVisit;

private:
    void sitDown() override {
        // A seatindex of 0 stands for a player without a seat. He has to tap an empty one before
        // the common sitDown() can go on.
        if (table().at("seatindex") == 0) must(world.tapPicture(emptySeat.key), "no seat can be chosen");
        world.run(0.2);
        TableVisit::sitDown();
    }

    int firstSeat() const override { return 1; }  // in this game every seat keeps its place, wherever the player sits

    // How the value of a hand must be written: as the last digits of two sums of pips, one for each pair of tiles, or
    // as a name.
    static std::string worthOf(const Json& own) {
        int pips[4] = {};
        // Characters 0 and 2 of a tile's name are its pips. The array holds four sums, so the hand
        // must not be longer; judge() calls this only for exactly four tiles.
        for (int* sum = pips; const std::string tile : own) *sum++ = tile[0] - '0' + tile[2] - '0';
        rules::domino::Tiles tiles;
        for (const std::string tile : own) tiles.push_back(*rules::domino::tileNamed(tile));
        const auto bonus = rules::domino::bonusOf(tiles);
        if (bonus != rules::domino::Bonus::normal) return translate(nameOf(bonus));
        std::pair<int, int> best;
        // Pairing the first tile with each of the others covers all three ways to split the hand.
        // Pairs compare by the higher digit first, then the lower. Sums of 6, 3, 8 and 5 give 9
        // and 3, 8 and 4, or 1 and 1, so "9 : 3" is expected.
        for (const int partner : {1, 2, 3}) {
            const int one = (pips[0] + pips[partner]) % 10, other = (pips[1] + pips[2] + pips[3] - pips[partner]) % 10;
            best = std::max(best, {std::max(one, other), std::min(one, other)});
        }
        return std::to_string(best.first) + " : " + std::to_string(best.second);
    }

    std::string soundOf(const News& one, const Json&) const override {
        return one.event == news::bet ? "p2p_domino_bet" : "";
    }

    void judgeOthersMove() override { judge(); }
    void judge() override {
        const Json& match = table().at("match");
        const Json& own = entryOf(match.at("players"), table().at("seatindex")).at("cards");
        for (const auto tile : rules::domino::allTiles())
            must(shows(nameOf(tile)) == (std::count(own.begin(), own.end(), nameOf(tile)) > 0),
                 "other tiles are shown than the player's own");
        mustLie(namesIn(own), within({300, 430, 340, 160}), "the player's");
        if (own.size() == 4)
            must(world.sees(worthOf(own), within({300, 380, 340, 90})), "another worth is shown for the player's hand");
        // Backs are counted only for players whose tiles the table doesn't name.
        for (const Json& player : match.at("players"))
            must(!field(player, "cards").empty() ||
                     count(cardback.key, before(player.at("seatindex"))) == player.at("count"),
                 "seat " + player.at("seatindex").dump() + " holds another number of tiles");
        judgeBets();
        const Json& dealer = match.at("dseatindex");
        must(dealer == 0 || shows("player/banker", at(dealer)), "another player is marked as the dealer");
    }
};

void visit(Visit& visit) { DominoVisit(visit).play(); }

}  // namespace multiplayer::p2p_domino_multiplayer_tour
