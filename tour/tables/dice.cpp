/*
 * Supplies what a test needs to play the tables whose results are dice, coins or counted pieces:
 * rounds with their bets and gains, and functions that read a result. playOf puts them together
 * for one table. The same result is read from the reply, from the stage and from the history, each
 * time as plain text in one form, so that the readings can be compared. The type of the spec's
 * view decides how the stage is read, and a table with a clock has its history read as numbers of
 * red coins instead of faces.
 */
#include "client/assets.h"
#include "tour/tables/Play.h"
#include "tour/Visit.h"

#include <ranges>

namespace {

using tables::DiceSpec;
using Faces = std::vector<std::string>;

// Sorts the faces, since the dice lie in random places.
std::string inAnyOrder(Faces faces) {
    // Both "4 1 2" and "2 4 1" become "1 2 4", so two readings of one throw are equal as text.
    std::ranges::sort(faces);
    std::string words;
    for (const std::string& face : faces) words += (words.empty() ? "" : " ") + face;
    return words;
}

// The faces that a node shows. A picture's name is one of the prefixes followed by its face.
Faces facesIn(const TablePlayer& player, const Node& node, const std::vector<std::string>& prefixes) {
    std::vector<std::string> keys;
    for (const std::string& prefix : prefixes)
        for (const auto face : std::get<DiceSpec>(player.spec.show).faces) keys.push_back(prefix + std::string(face));
    Faces faces = player.picturesIn(node, keys);
    // Keeps the last character, so "history_3" becomes "3". This holds only while each face is
    // named by a single character.
    for (std::string& face : faces) face = face.substr(face.size() - 1);
    return faces;
}

// Reads the dice once the cover has risen at least 160 above the plate; before that it returns an
// empty text, which means that nothing is to be seen yet. A cover at 100 over a plate at 240 is
// only 140 away and still hides them, while one at 40 is 200 away. Both pictures must be on the
// stage, since their parents give the heights.
std::string seenOn(const tables::ShakerSpec& shaker, const TablePlayer& player, const Node& stage) {
    const double cover = player.find(stage, tables::pictureOf(shaker.cover))->parent()->y();
    const double plate = player.find(stage, tables::pictureOf(shaker.plate))->parent()->y();
    constexpr double ajar = 160;
    if (plate - cover < ajar) return "";
    // If the spec names no picture for the piece, the faces themselves are the keys. Otherwise a
    // face may come under any of the three prefixes below.
    if (shaker.piece.key.empty()) return inAnyOrder(facesIn(player, stage, {""}));
    return inAnyOrder(facesIn(player, stage, {"dice1_", "dice2_", "dice3_"}));
}

// Returns what the sign announces. If the stage shows something else, returns both.
std::string announced(const TablePlayer& player, const Node& stage, const Art& sign, const std::string& seen) {
    // An empty text means that the sign isn't up yet. Once it is, a difference gives a text such
    // as "3, but 2", which equals no result, so a comparison fails and shows both readings.
    const std::string said = inAnyOrder(facesIn(player, stage, {std::string(sign.key)}));
    return said.empty() || said == seen ? said : said + ", but " + seen;
}

// The result is a number of pieces, not a face on them. The children of the button's parent that
// lie left of counted.x are counted, so three of them give "3", which the sign must announce too.
std::string seenOn(const tables::FanTanSpec& dealer, const TablePlayer& player, const Node& stage) {
    const Node* button = player.find(stage, tables::pictureOf(dealer.button));
    const auto left = std::ranges::count_if(button->parent()->children(),
                                            [&](const auto& other) { return other->x() < dealer.counted.x; });
    return announced(player, stage, dealer.result, std::to_string(left));
}

std::string seenOn(const tables::TopSpec& top, const TablePlayer& player, const Node& stage) {
    return announced(player, stage, top.result, inAnyOrder(facesIn(player, stage, {std::string(top.side.key)})));
}

constexpr std::size_t throwsSeen = 5;  // how many throws every table's history shows

// Cuts the flat row of faces into throws of as many faces as the table has pieces. With three
// pieces, seven faces make two throws, and the odd one at the end is dropped. The text has the
// same form as that of throwsListed, down to the comma after the last throw, so both must change
// together.
std::string latestThrows(const TablePlayer& player) {
    const Faces faces = facesIn(player, player.layer(tables::Layer::history), {"history_"});
    const int pieces = std::get<DiceSpec>(player.spec.show).pieces;
    std::string seen;
    for (auto at = faces.begin();
         faces.end() - at >= pieces && at - faces.begin() < pieces * std::ptrdiff_t(throwsSeen); at += pieces)
        seen += inAnyOrder({at, at + pieces}) + ", ";
    return seen;
}

std::string throwsListed(const Json& game) {
    std::string listed;
    for (const Json& thrown : game.at("lastmatch") | std::views::take(throwsSeen)) {
        Faces faces;
        // A table with one piece may list a throw as a bare value, which is wrapped so that it
        // reads like a list of one.
        for (const Json& face : thrown.is_array() ? thrown : Json::array({thrown})) faces.push_back(textOf(face));
        listed += inAnyOrder(faces) + ", ";
    }
    return listed;
}

// How many coins were red in each of the latest throws, the newest first.
std::string latestMarks(const TablePlayer& player) {
    auto marks = player.picturesIn(player.layer(tables::Layer::history), {"0", "1", "2", "3", "4"});
    // The history has its newest mark last. Marks 1 3 2 4 0 2 are turned into 2 0 4 2 3 1, and the
    // cut to five then drops the oldest, the 1. Cutting before turning would drop the newest.
    std::ranges::reverse(marks);
    marks.resize(std::min(marks.size(), throwsSeen));
    return spaced(marks);
}

// The newest throw in the list is this round's, even if the reply's history doesn't have it yet.
std::string redsListed(const Json& game) {
    // Counts the letter in the written-out JSON, so it doesn't matter how the throw is nested:
    // ["R","W","R","R"] gives 3.
    const auto redsIn = [](const Json& thrown) { return std::to_string(std::ranges::count(thrown.dump(), 'R')); };
    std::vector<std::string> reds;
    for (const Json& thrown : game.at("lastresult") | std::views::take(throwsSeen)) reds.push_back(redsIn(thrown));
    // Before the first draw there is no result, and the list stands as it came. With a result, the
    // list must have at least one entry to replace.
    if (game.contains("result")) reds.front() = redsIn(game.at("result").at("winsedie"));
    return spaced(reds);
}

tables::Bets paysOnDice(const Json& game) {
    tables::Bets pays;
    // winstakes holds what comes back with the stake in it, so 1'000 back on a bet of 500 is a
    // gain of 500. An area that isn't in winstakes gets no entry.
    for (const auto& [id, back] : game.at("result").at("winstakes").items())
        pays[id] = back.get<Money>() - game.at("betstakes").at(id).get<Money>();
    return pays;
}

// The sounds that announce a result: the faces, and for three dice also whether they are big or small. For coins, the
// area that has won.
std::vector<std::string> callsOn(const Json& game, const DiceSpec& dice) {
    const Json &result = game.at("result"), &labels = result.at("winlabel");
    if (dice.resultKey == "winsedie") return {textOf(labels.at(0))};
    std::vector<std::string> calls;
    const Json& faces = result.at(dice.resultKey);
    for (const Json& face : faces.is_array() ? faces : Json::array({faces}))
        calls.push_back("endSound_" + textOf(face));
    // These calls come after the faces. A throw of 4 5 6 labelled bigsmall_b gives endSound_4,
    // endSound_5, endSound_6 and endSound_big; with neither label the faces stand alone.
    for (const auto& [label, call] : {std::pair{"bigsmall_b", "endSound_big"}, {"bigsmall_s", "endSound_small"}})
        if (std::ranges::count(labels, Json(label)) > 0) calls.emplace_back(call);
    return calls;
}

// Where four squares meet, an arrow must point at the two squares that a touch there bets on.
void judgeArrows(TablePlayer& player) {
    // The table's spec must have crossings, as this is read without a check.
    const tables::CrossingSpec& spec = *std::get<DiceSpec>(player.spec.show).crossings;
    const Texture picture = assets.gameAssetsManager.texture(spec.arrow.key);
    std::vector<const Image*> arrows;
    eachVisible<Image>(player.layer(tables::Layer::areas), [&](const Image& image) {
        if (image.texture() == picture) arrows.push_back(&image);
    });
    if (arrows.size() != spec.crossings.size()) throw std::runtime_error("a crossing has no arrow");
    for (const Image* arrow : arrows) {
        // The bounds are in the arrow's own coordinates, and toStage turns the points along with
        // it, so one calculation serves arrows in any direction.
        const Rect shaft = arrow->bounds(*arrow);
        std::string pointedAt;
        for (const tables::BetArea* area : player.areas().all())
            for (const double lengths : {-1., 2.})  // in arrow lengths, where the two squares lie
                if (area->id.starts_with("single_") &&
                    area->bounds(player.world.stage.root())
                        .contains(arrow->toStage({shaft.x + lengths * shaft.width, shaft.y + shaft.height / 2})))
                    pointedAt += area->id.back();
        // The digits of the two squares, 2 and 4 for instance, now name the area two_dice_24,
        // where the touch must have put a bet. They are joined in the order of the areas, so
        // single_2 has to come before single_4.
        player.tapAt(middleOf(*arrow));
        if (player.lyingOn("two_dice_" + pointedAt) == 0)
            throw std::runtime_error("an arrow points at " + pointedAt + ", and a touch there bets on others");
        // Takes the bet back, so that the next arrow is judged on an empty table.
        player.press(tables::ButtonAct::clear);
    }
}

// Makes the step that switches a round to another mode before its bets are placed. judgeArrows
// clears the table after each arrow, so bets placed earlier would be lost.
std::function<void(TablePlayer&)> mode(const char* button) {
    return [button](TablePlayer& player) {
        player.world.tapPicture(button);
        judgeArrows(player);
    };
}

void lookIntoTray(Visit& visit, TablePlayer& player, const TablePlay&) {
    const auto* tray = std::get_if<tables::HistoryTraySpec>(&player.spec.history);
    if (!tray) return;
    const Node& shown = *player.layer(tables::Layer::history).children().front();
    // Opens the tray and then closes it, which leaves the table as it was for whatever follows.
    for (const bool open : {true, false}) {
        const Spot to = open ? tray->open : tray->closed;
        // Worked out anew in each pass, because the tray has moved since the last one. A tray
        // without a button is tapped here, near its lower left corner.
        const Point onTray{shown.x() + 12, shown.y() + tray->background.height - 20};
        player.tapAt(tray->button.up ? Point{tray->button.at.x + 0.5, tray->button.at.y + 0.5} : onTray);
        player.world.run(2);
        must(shown.x() == to.x && shown.y() == to.y, "the history doesn't slide");
        if (open) visit.savePicture("history");
    }
}

// The rounds, by the action of the request that draws. The gains are worked out by hand from the published odds.
const std::map<std::string_view, std::vector<TableRound>> diceRounds{
    {"drawsicbo",
     {{"win",
       {{"bigsmall_s", 4}, {"bigsmall_b"}, {"three_total_7"}, {"two_dice_24", 2}, {"single_4", 3}, {"triple_5"}},
       "4 1 2",
       2'000 - 500 + 6'000 + 5'000 + 1'500 - 500,
       true},
      {"big", {{"bigsmall_b"}, {"three_total_15"}, {"two_dice_56"}}, "4 5 6", 500 + 8'500 + 2'500},
      {"a pair", {{"double_2"}, {"single_2"}, {"single_6"}}, "2 5 2", 5'000 + 1'000 - 500},
      {"small loses to a triple", {{"bigsmall_s", 2}}, "3 3 3", -1'000},
      {"a triple", {{"triple_3"}, {"any_triple"}, {"single_3"}}, "3 3 3", 90'000 + 15'000 + 1'500}}},
    {"drawsicbofpc",
     {{"win",
       {{"single_1", 4}, {"two_dice_24", 2}, {"double_6"}, {"any_triple"}},
       "1 2 4",
       2'000 + 5'000 - 1'000,
       true},
      {"a loss", {{"single_3"}, {"two_dice_12"}}, "4 5 6", -1'000},
      {"a pair", {{"double_2"}, {"two_dice_25"}}, "2 2 5", 5'000 + 2'500},
      {"a triple", {{"triple_3"}, {"any_triple"}, {"triple_4"}}, "3 3 3", 90'000 + 15'000 - 500}}},
    {"drawsicbogjb",
     {{"win",
       {{"single_1", 4}, {"two_dice_14", 2}, {"two_dice_15"}, {"double_5"}},
       "1 2 4",
       2'000 + 5'000 - 1'000,
       true},
      {"the right mode", {{"two_dice_24"}, {"two_dice_35"}}, "1 2 4", 2'500 - 500, false, mode("right_2")},
      {"the left mode", {{"two_dice_15"}, {"two_dice_26"}}, "5 1 5", 2'500 - 500, false, mode("left_2")},
      {"a loss", {{"single_3"}, {"two_dice_34"}}, "4 5 6", -1'000},
      {"a pair", {{"double_2"}, {"single_2"}}, "2 2 5", 5'000 + 1'000},
      {"a triple", {{"double_3"}, {"single_3"}}, "3 3 3", 5'000 + 1'500}}},
    {"drawsedie",
     {{"win", {{"odd_number", 4}, {"triple_red", 2}, {"all_white"}}, "R W R R", 1'920 + 2'600 - 500, true},
      {"no white", {{"all_red"}, {"even_number"}}, "R R R R", 6'000 + 480},
      {"two white", {{"odd_number"}, {"triple_white"}}, "W R R W", -1'000},
      {"three white", {{"triple_white"}, {"triple_red"}}, "W W R W", 1'300 - 500},
      {"four white", {{"all_white"}, {"all_red"}}, "W W W W", 6'000 - 500}}},
    {"drawfantan",
     {{"win",
       {{"fan_3", 4}, {"kwok_12"}, {"nim_31", 2}, {"sam_134", 3}, {"nga_243"}},
       "3",
       5'700 - 500 + 1'900 + 475,
       true},
      {"a push alone", {{"nim_21"}}, "1", 0},
      {"two", {{"kwok_24"}, {"nga_231", 2}}, "2", 475 + 475},
      {"four loses", {{"sam_123"}, {"fan_1"}}, "4", -1'000}}},
    {"drawbelangkai",
     {{"win", {{"face_1", 4}, {"faces_14", 2}, {"face_3"}}, "1", 5'700 + 950 - 500, true},
      {"the second face", {{"face_2"}}, "2", 1'425},
      {"the third loses", {{"faces_12"}, {"face_4"}}, "3", -1'000},
      {"the fourth", {{"faces_34"}}, "4", 475}}},
};

}  // namespace

// The functions keep a reference to dice, so the spec must live as long as the play that is
// returned.
TablePlay playOf(const tables::TableSpec& spec, const DiceSpec& dice) {
    // A clock decides before the name of the draw does: such a table plays the rounds of
    // drawsedie. Bets count chips of 500, and the gains leave out the stakes. In the first round
    // of drawsicbo the wins are 2'000, 6'000, 5'000 and 1'500 and two bets of 500 are lost, 13'500
    // in all.
    TablePlay play{
        .rounds = diceRounds.at(spec.clock ? "drawsedie" : spec.draw),
        .onStage =
            [&dice](const TablePlayer& player) {
                const Node& stage = player.layer(tables::Layer::show);
                // The overload of seenOn is chosen by the type that the view holds, so a new kind
                // of view doesn't compile until it has an overload of its own.
                return std::visit([&](const auto& view) { return seenOn(view, player, stage); }, dice.view);
            },
        .latestInHistory = latestThrows,
        .result =
            [&dice](const Json& game) {
                Faces faces;
                // A loop over a bare JSON value runs once with the value itself, so a result of
                // one piece needs no wrapping here.
                for (const Json& face : game.at("result").at(dice.resultKey)) faces.push_back(textOf(face));
                return inAnyOrder(faces);
            },
        .winners = [](const Json& game) { return game.at("result").at("winlabel"); },
        .pays = paysOnDice,
        .remembered = throwsListed,
        .calls = [&dice](const Json& game) { return callsOn(game, dice); },
        .extras = lookIntoTray,
    };
    if (!spec.clock) return play;
    // Added to this play's own copy of the rounds, so tables without a clock don't get it. Two
    // chips on double_double gain 1'500 on a stake of 1'000, and the chip on all_red is lost,
    // which leaves 1'000.
    play.rounds.push_back({"two and two", {{"double_double", 2}, {"all_red"}}, "R W W R", 1'500 - 500});
    // Both readings of the history change together, since numbers of red coins can't be compared
    // with lists of faces.
    play.latestInHistory = latestMarks;
    play.remembered = redsListed;
    return play;
}
