/*
 * Plays baccarat and dragon tiger at the tour's card tables and tells what should be seen there.
 * One set of functions reads cards, lights and roads off the screen into a string; another builds
 * the same string from the operator's reply, so words, order and spaces must agree in both. The
 * player's fingers open cards and cut the shoe while bets are closed, and count the cards they
 * opened. playOf ties all this to one table's spec, and its extras use that count to check who
 * gets to open the cards.
 */
#include "records/Cards.h"
#include "client/assets.h"
#include "rules/cards/Card.h"
#include "tour/tables/Play.h"
#include "tour/Visit.h"

#include <cmath>

namespace cardTables {
namespace {

using tables::ButtonAct;
using tables::CardSpec;
using tables::Layer;

// A covered card yields an empty list, which is how the fingers tell whether a card is open. The
// list of codes is built at the first call and kept.
std::vector<std::string> facesIn(const TablePlayer& player, const Node& node) {
    static const auto codes = allCards();
    return player.picturesIn(node, codes);
}

// ---- What the player's fingers do while bets are closed

class Fingers {
public:
    // Grows over the whole visit. It picks the way to peel the next card, and CardVisit takes the
    // difference before and after a round, so it needs no reset.
    int squeezed = 0;
    Visit* watched = nullptr;  // takes the pictures

    // Does one thing at most per call, a card before a cut. It returns straight afterwards, since
    // time passes during the move and the nodes of the loop may have changed.
    void operator()(TablePlayer& player) {
        // At a shared table a card goes back when the time for it is up, even while the player holds it.
        constexpr int longest = 2;  // seconds that it takes to open a card
        // With 3 seconds left a card is still opened, with 2 or 1 it is left alone. At 0 the rule
        // doesn't apply.
        if (player.spec.clock && player.secondsLeft() > 0 && player.secondsLeft() <= longest) return;
        // A card is up for squeezing when it reacts to touch and is enlarged beyond 1.79 times its
        // height; the other cards in the layer are passed over.
        for (const auto& card : player.layer(Layer::show).children().front()->children())
            if (card->touchable() && card->scaleY() > 1.79) return squeeze(player, *card);
        for (const auto& overlay : player.layer(Layer::extraButtons).children())
            if (overlay->touchable()) return cut(player, *overlay);
    }

private:
    // Does nothing unless CardVisit has set `watched`, so ordinary rounds leave no pictures.
    void savePicture(std::string_view moment) const {
        if (watched) watched->savePicture(moment);
    }

    // A positive `up` lowers y, as y grows downwards; 0 makes it a tap. The picture is taken
    // before the finger lifts, while the card is still bent.
    void drag(World& world, Point from, double up, std::string_view moment = {}) const {
        world.stage.press(from);
        world.run(0.05);
        world.stage.move({from.x, from.y - up});
        world.run(0.05);
        if (!moment.empty()) savePicture(moment);
        world.stage.release();
        world.run(0.02);
    }

    // Peels cards upright, at a corner and sideways in turn; each time the player lets go too early at first.
    void squeeze(TablePlayer& player, const Node& card) {
        // The lengths of the drags: `early` must leave the card covered, `enough` must open it.
        constexpr struct {
            const char* name;
            double early, enough;
        } ways[] = {{"squeeze upright", 120, 170}, {"squeeze corner", 170, 330}, {"squeeze sideways", 90, 125}};
        // Each tap turns the card to the next way of peeling. The first card gets no tap and is
        // peeled upright, the second gets one, the third two, and the fourth starts over.
        const int taps = squeezed++ % 3;
        const Point edge{card.x(), card.y() + 110};
        player.world.run(0.1);
        // The card is left untouched until it shows by itself how it is opened, which must happen
        // within 6 seconds. One way is enough for this, so the others skip the wait.
        if (watched && taps == 0) {
            if (!player.world.runUntil([&] { return !facesIn(player, card).empty(); }, 6))
                throw std::runtime_error("nothing shows how to open a card");
            player.world.run(0.9);
            savePicture("squeeze awaited");
        }
        for (int tap = 0; tap < taps; ++tap) {
            drag(player.world, edge, 0);
            player.world.run(0.6);
        }
        // This also proves that the taps worked: 170 opens an upright card but not one at its
        // corner, so a card that had missed its tap would open here and throw.
        drag(player.world, edge, ways[taps].early, ways[taps].name);
        if (!facesIn(player, card).empty()) throw std::runtime_error("a card that was let go early is open");
        drag(player.world, edge, ways[taps].enough);
        if (facesIn(player, card).empty()) throw std::runtime_error("a squeezed card stays covered");
    }

    void cut(TablePlayer& player, const Node& overlay) const {
        // A tap cuts the shoe. The waits follow the scene: the cut itself, then one card turned
        // up, then the burnt cards.
        drag(player.world, {560, 320}, 0);
        player.world.run(1.3);
        savePicture("cut");
        player.world.run(4.5);
        savePicture("turned up");
        // The face must be read now, before the burnt cards join it in the same overlay.
        const auto turned = facesIn(player, overlay);
        player.world.run(4);
        savePicture("burnt");
        // A turned card of rank 7 must leave 7 faces in view; a rank above 10 counts as 10. The
        // size is tested first, so turned[0] exists when it is read.
        if (turned.size() != 1 ||
            std::ssize(facesIn(player, overlay)) != std::min(10, rules::cardNamed(turned[0])->rank))
            throw std::runtime_error("the cut doesn't show the cards that were burnt");
    }
};

// ---- What the player sees, and what he should see

std::string lightOn(std::string_view area) { return std::string("light-on-").append(area) + " "; }

// The lit areas, which lie at the lower ends of the beams of light.
std::string lightsOnTable(const TablePlayer& player, const CardSpec& spec) {
    const Texture beam = assets.gameAssetsManager.texture(spec.beam.key);
    std::string seen;
    // The middle of a beam's lower edge is found in the beam's own coordinates and then moved to
    // the stage, which stays right if the beam is turned. The point 5 units below it decides the
    // area, so a foot that just touches the upper edge still counts.
    eachVisible<Image>(player.layer(Layer::marks), [&](const Image& light) {
        if (light.texture() != beam) return;
        const Rect whole = light.bounds(light);
        const Point foot = light.toStage({whole.x + whole.width / 2, whole.bottom()});
        for (const tables::BetArea* area : player.areas().all())
            if (area->bounds(player.world.stage.root()).contains({foot.x, foot.y + 5})) seen += lightOn(area->id);
    });
    return seen;
}

std::string lightFor(const CardSpec& spec, const Json& game) {
    const Json& result = game.at("result");
    const std::string winner = result.at(spec.game == CardSpec::baccarat ? "winner" : "windragontiger");
    const auto found = std::ranges::find(spec.winners, winner, &tables::Winner::id);
    return found == spec.winners.end() || found->lamp.y == 0 ? "" : lightOn(winner);
}

// The cards from left to right, each hand with its points if a badge shows them; and the side that is lit as the
// winner.
std::string cardsOnTable(const TablePlayer& player, const CardSpec& spec) {
    // The map sorts the cards by their x, whatever their order in the layer. A covered card
    // without a badge gets no entry.
    std::map<double, std::string> byPlace;
    std::vector<std::string> badges;
    // Where the table shows no points the loop doesn't run, and no badge is looked for.
    for (int points = 0; spec.showsPoints && points <= 9; ++points)
        badges.push_back(numbered(pointsFigure.key, points));
    for (const auto& card : player.layer(Layer::show).children().front()->children()) {
        // The face is assigned and the badge appended, so the faces must come first or they would
        // wipe out the badge.
        for (const auto& face : facesIn(player, *card)) byPlace[card->x()] = face + " ";
        for (const auto& badge : player.picturesIn(*card, badges)) byPlace[card->x()] += badge + " ";
    }
    std::string seen;
    for (const auto& [x, card] : byPlace) seen += card;
    // "dragon-win" is cut at the hyphen to "dragon", the word that dragonTigerCards expects after
    // the two cards.
    if (spec.game == CardSpec::dragonTiger)
        for (const std::string& banner :
             player.picturesIn(player.layer(Layer::areas), {"dragon-win", "tiger-win", "tie-win"}))
            seen += banner.substr(0, banner.find('-')) + " ";
    return seen + lightsOnTable(player, spec);
}

// The banker's cards are laid out from right to left.
std::string baccaratCards(const Json& game) {
    std::string hands[2];
    for (int side = 0; side < 2; ++side) {
        const Json& hand = game.at("result").at(side == 0 ? "p_result" : "b_result");
        for (int i = 0; const std::string code : hand.at("card")) {
            const std::string card = code + " " + (i++ == 1 ? "score_" + hand.at("count").dump() + " " : "");
            // The player's cards are added at the end, the banker's at the front. Banker cards 5H
            // and 2C with 7 points thus give "2C score_7 5H ", as the points go with the second
            // card; a third card would come before both.
            hands[side].insert(side == 0 ? hands[side].size() : 0, card);
        }
    }
    return hands[0] + hands[1];
}

// The winner comes last because cardsOnTable reads the banner after the cards.
std::string dragonTigerCards(const Json& game) {
    const Json& result = game.at("result");
    return textOf(result.at("dragoncard")) + " " + textOf(result.at("tigercard")) + " " +
           textOf(result.at("windragontiger")) + " ";
}

// The "big road" is a table of past winners. Its ties are marked on the winner before them.
bool tiesOn(const TablePlayer& player, const tables::RoadSpec& roads, const Image& ring) {
    // A mark belongs to a ring if both have the same parent and lie less than one unit apart.
    const Texture mark = assets.gameAssetsManager.texture(roads.tieMark.key);
    return player.world.find([&](Node& node) {
        const auto* image = dynamic_cast<const Image*>(&node);
        return image && image->texture() == mark && image->parent() == ring.parent() &&
               std::hypot(image->x() - ring.x(), image->y() - ring.y()) < 1;
    });
}

// The "bead road", which lists all past results, the oldest first; then the "big road", and the counts beneath it.
std::string beadsOnBoard(const TablePlayer& player, const tables::RoadSpec& roads) {
    // Turns a bead's picture into the operator's word for the result. A sign whose picture isn't
    // listed here makes at() throw.
    static const std::map<std::string, std::string, std::less<>> names{
        {"Blue", "player"},          {"Red", "banker"},          {"Green", "tie"},         {"blue-mini", "player_pair"},
        {"red-mini", "banker_pair"}, {"dragon-token", "dragon"}, {"tiger-token", "tiger"}, {"tie-token", "tie"}};
    std::vector<std::string> keys;
    for (const auto* signs : {&roads.winners, &roads.pairs})
        for (const auto& sign : *signs) keys.emplace_back(sign.bead.key);
    const Node& board = player.layer(Layer::history);
    std::string seen;
    for (const auto& key : player.picturesIn(board, keys)) seen += names.at(key) + " ";
    if (seen.empty()) return "";  // this table shows no road
    // The red ring stands for two winners: the banker at a table that has pairs, the dragon at one
    // that has none.
    const std::map<std::string, std::string, std::less<>> rings{
        {"Blue_circle", "player"},
        {"Red_circle", roads.pairs.empty() ? "dragon" : "banker"},
        {"Orange_circle", "tiger"}};
    keys.clear();
    // A winner without a ring of its own is skipped; ties appear as a "+" behind the winner they
    // are marked on.
    for (const auto& sign : roads.winners)
        if (!sign.ring.key.empty()) keys.emplace_back(sign.ring.key);
    seen += "| ";
    eachVisible<Image>(board, [&](const Image& image) {
        for (const auto& key : keys)
            if (image.texture() == assets.gameAssetsManager.texture(key))
                seen += rings.at(key) + (tiesOn(player, roads, image) ? "+" : "") + " ";
    });
    const auto texts = player.textsIn(board);
    // The counters are the last texts on the board, a label and a number for each, hence two per
    // counter.
    for (std::size_t i = texts.size() - 2 * roads.counters.size(); i < texts.size(); ++i) seen += texts[i] + " ";
    return seen;
}

std::string beadsListed(const Json& game, const tables::RoadSpec& roads) {
    const Json& list = game.at(std::string(roads.list));
    std::string listed;
    std::string winners;  // the same list without ties
    // The operator lists the latest round first, so the list is read backwards. A round may be an
    // array of names or a single name, which is wrapped into an array here.
    for (auto round = list.rbegin(); round != list.rend(); ++round)
        for (const std::string name : round->is_array() ? *round : Json::array({*round})) {
            listed += name + " ";
            if (!name.ends_with("_pair") && name != "tie") winners += name + " ";
            // Player, tie, tie, banker gives "player+ banker ": a second tie in a row adds no
            // second mark. A tie before the first winner leaves none, as there is nothing to mark.
            if (name == "tie" && winners.ends_with(" ") && !winners.ends_with("+ "))
                winners.insert(winners.size() - 1, "+");
        }
    listed += "| " + winners;
    for (const tables::RoadCounter& counter : roads.counters) {
        // A counter without an outcome counts all rounds. Going over a plain Json string visits
        // that string once, so this works for both forms of a round.
        const auto counted = std::ranges::count_if(list, [&](const Json& round) {
            return counter.outcome.empty() || std::ranges::count(round, Json(counter.outcome)) > 0;
        });
        listed += std::string(counter.label) + " " + std::to_string(counted) + " ";
    }
    return listed;
}

// At a shared table for dragon tiger, a tie gives back half of a stake. The whole stake then leaves the table, and new
// chips for the half go to the player.
tables::Bets paysAtCards(const Json& game, const CardSpec& spec) {
    const Json& result = game.at("result");
    const bool shared = result.contains("winother");
    tables::Bets pays;
    // A refund first gives each side a gain of 0. The winning stakes come afterwards and overwrite
    // it where they name the same area.
    for (const auto& side : spec.sides)
        if (result.at("refund") > 0 && !(shared && spec.game == CardSpec::dragonTiger)) pays[std::string(side.id)] = 0;
    // The reply tells what comes back including the stake, so the stake is subtracted: 4,500 back
    // on a tie bet of 500 is a gain of 4,000.
    for (const auto& [id, back] : result.at(shared ? "winstakes" : "win_stakes").items())
        pays[id] = numberOf(back) - numberOf(game.at("betstakes").at(id));
    return pays;
}

// ---- What only card tables can do

struct CardVisit {
    // All members are borrowed, so the record must not outlive the call of extras that makes it.
    Visit& visit;
    TablePlayer& player;
    const TablePlay& play;
    const CardSpec& spec;
    Fingers& fingers;

    // Works because `play.meanwhile` moves the same Fingers that this record refers to; with
    // another copy the count would stay 0.
    int squeezesIn(const TableRound& round) const {
        const int before = fingers.squeezed;
        playRound(player, play, round);
        return fingers.squeezed - before;
    }

    void whoOpensTheCards() const {
        const TableRound& round = play.rounds.front();  // a bet on the left side, which draws no third card
        const int cards = int(spec.sides[0].first.size());
        fingers.watched = &visit;
        // Plays until at least three cards have been opened, so that each of the three ways gets
        // its picture: two rounds with two cards each, or three rounds with one.
        for (int seen = 0; seen < 3; seen += cards) must(squeezesIn(round) == cards, "other cards are handed over");
        fingers.watched = nullptr;
        // AUTO is a switch: pressed once it opens the cards itself for two rounds, pressed again
        // it must hand them over. The round without bets in between must hand over none either,
        // and the last round proves that AUTO is really off.
        player.press(ButtonAct::automatic);
        visit.savePicture("auto");
        for (int rounds = 0; rounds < 2; ++rounds) must(squeezesIn(round) == 0, "AUTO hands cards over");
        player.press(ButtonAct::automatic);
        must(squeezesIn({"next", {}, round.outcome, 0}) == 0, "NEXT hands cards over");
        must(squeezesIn(round) == cards, "AUTO stays on");
    }

    void shoeEnds() const {
        const auto black = [&] {
            return player.find(player.layer(Layer::show), tables::pictureOf(blackCard)) != nullptr;
        };
        must(!black(), "the black card comes too early");
        // The black card must be absent before this round and visible after it, so that its coming
        // is what is tested.
        playRound(player, play, "lastHands");
        must(black(), "no black card announces the last hand");
        // Done here because the road is long at the end of the shoe; the new shoe starts a short
        // one that has nothing to scroll.
        roadScrolls();
        visit.savePicture("black card");

        fingers.watched = &visit;
        const auto began = player.world.stage.ticker().now();
        playRound(player, play, "");
        fingers.watched = nullptr;
        // The cut alone lets about 10 seconds pass in Fingers::cut, so a round of 18 seconds or
        // less can't have contained it.
        must(player.world.stage.ticker().now() - began > 18 * ticksPerSecond && !black(), "the new shoe isn't cut");
        playRound(player, play, "");
        // The last text on the board is the number of the last counter, and 1 shows that it has
        // started again.
        must(player.textsIn(player.layer(Layer::history)).back() == "1", "the new shoe has no new road");
    }

    // The road has ten columns of beads, of which five are in sight.
    void roadScrolls() const {
        World& world = player.world;
        const Node& board = *player.layer(Layer::history).children().front();
        // A red bead must be on the board, or there is nothing to follow. It moves with the road
        // as well as with the whole board, so its x measures both.
        const Node& bead = *player.find(board, {"Red", Media::Game});
        // Returns how far the bead went, after 1.6 seconds for the movement to come to rest. With
        // `by` at 0 the finger just taps.
        const auto slides = [&](Point from, double by) {
            const double before = bead.toStage({}).x;
            world.stage.press(from);
            world.run(0.05);
            if (by != 0) world.stage.move({from.x + by, from.y});
            world.stage.release();
            world.run(1.6);
            return std::lround(bead.toStage({}).x - before);
        };
        world.run(1.5);
        // The drag is longer than the road can follow: it stops after 160 units, the five hidden
        // columns of 32 each.
        must(slides({100, 150}, 400) == 160, "the bead road doesn't scroll to its first column");
        must(slides({20, 150}, 50) == 0, "a drag beside the roads moves something");
        must(slides({500, 150}, 0) == 920, "a tap doesn't close the board");
        visit.savePicture("board closed");
        // The closed board has moved 920 units to the right, so the tap that opens it goes to the
        // strip left at the edge.
        must(slides({940, 150}, 0) == -920, "a tap doesn't open the board");
    }
};

// A round has a name, the bets in chips of 500 (one chip if no number is given), the cards in the
// order they are dealt, and the net gain. In "natural" 3 chips win 1,500 and the two lost chips
// cost 1,000, which leaves 500. The banker pays 19 to 20: 7 chips, or 3,500, win 3,325.
const std::vector<TableRound> baccaratRounds{
    {"natural", {{"player", 3}, {"tie"}, {"banker_pair"}}, "9S 5H KD 2C", 500},
    {"player draws", {{"banker", 2}}, "2S KH 3D 7C 4H", -1'000},
    {"banker draws", {{"banker", 2}}, "6S 2H KD 3C 2D", 950},
    {"both draw", {{"player"}, {"banker", 7}, {"banker_pair"}}, "AS 2H 3D 2C 3H 5S", -500 + 3'325 + 5'500, true},
    {"tie", {{"player", 2}, {"tie"}}, "9S 4H QD 5C", 4'000},
    {"both pairs", {{"player_pair"}, {"banker_pair"}}, "4S TH 4D TC", 11'000}};

// The ace is the lowest card, so 2C beats AS. In "tie" the 8 to 1 on one chip gives 4,000, and
// half of the 1,500 on dragon and tiger is lost.
const std::vector<TableRound> dragonTigerRounds{
    {"dragon", {{"dragon", 3}, {"tie"}}, "KS TH", 1'000, true},
    {"tiger", {{"tiger", 2}, {"dragon"}}, "AS 2C", 500},
    {"loss", {{"tiger", 2}}, "QD JD", -1'000},
    {"tie", {{"dragon", 2}, {"tiger"}, {"tie"}}, "7S 7H", 4'000 - 750, true}};

}  // namespace
}  // namespace cardTables

// The functions keep references to the spec and the roads, so the table's spec must outlive the
// record. std::get throws if the table's history isn't made of roads.
TablePlay playOf(const tables::TableSpec& table, const tables::CardSpec& spec) {
    using namespace cardTables;
    const bool baccarat = spec.game == CardSpec::baccarat;
    const auto& roads = std::get<tables::RoadSpec>(table.history);
    const auto fingers = std::make_shared<Fingers>();  // shared, so that all copies of this record count together
    return {
        .rounds = baccarat ? baccaratRounds : dragonTigerRounds,
        .onStage = [&spec](const TablePlayer& player) { return cardsOnTable(player, spec); },
        .latestInHistory = [&roads](const TablePlayer& player) { return beadsOnBoard(player, roads); },
        .result =
            [&spec, baccarat](const Json& game) {
                return (baccarat ? baccaratCards : dragonTigerCards)(game) + lightFor(spec, game);
            },
        .winners =
            [baccarat](const Json& game) {
                // Baccarat can have several winning areas in a round, such as a side and a pair;
                // dragon tiger has one, put into an array so that both look alike.
                const Json& result = game.at("result");
                return baccarat ? result.at("windisplay") : Json::array({result.at("windragontiger")});
            },
        .pays = [&spec](const Json& game) { return paysAtCards(game, spec); },
        .meanwhile = [fingers](TablePlayer& player) { (*fingers)(player); },
        .remembered = [&roads](const Json& game) { return beadsListed(game, roads); },
        .calls =
            [baccarat](const Json& game) {
                const Json& result = game.at("result");
                return std::vector{baccarat ? "baccarat_" + textOf(result.at("winner")) + "_win"
                                            : textOf(result.at("windragontiger")) + "_win"};
            },
        .extras =
            [&spec, fingers](Visit& visit, TablePlayer& player, const TablePlay& play) {
                // The shoe comes last, as it ends the road that the earlier rounds have filled.
                const CardVisit cards{visit, player, play, spec, *fingers};
                cards.whoOpensTheCards();
                if (spec.showsShoe) cards.shoeEnds();
            },
    };
}
