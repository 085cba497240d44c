/*
 * Works out which boxes a race offers and which of them win, and collects the pictures and sounds
 * to load. boxes() and winningBoxes() both write pairs through pairOf, so their ids agree and can
 * be compared as text. The public addAssets adds the pictures for boxes and kinds of rounds, and
 * then std::visit picks the addCourse for a pond or a track.
 */
#include "records/boards/BoardSpec.h"

#include <algorithm>

namespace boards {

namespace {

// The smaller number comes first, so 5 and 2 give "2-5", just as 2 and 5 do.
std::string pairOf(int one, int other) { return std::to_string(std::min(one, other)) + "-" + std::to_string(std::max(one, other)); }

}  // namespace

std::vector<std::string> RaceSpec::boxes() const {
    std::vector<std::string> all;
    for (int one = 1; one <= racers(); ++one) {
        if (!pairs) all.push_back(std::to_string(one));
        // Starting at one + 1 yields each pair once: six racers make 15 boxes, from "1-2" to
        // "5-6".
        for (int other = one + 1; pairs && other <= racers(); ++other) all.push_back(pairOf(one, other));
    }
    return all;
}

std::vector<std::string> RaceSpec::winningBoxes(Name kind, const Placing& placing) const {
    const auto [first, second, extra] = placing;
    // Without a winner, or without a second racer where bets are on pairs, no box wins.
    if (first == 0 || (pairs && second == 0)) return {};
    std::vector<std::string> all;
    // Skips a racer paired with itself and a box that is already listed, so the calls below may
    // overlap.
    const auto pay = [&](int racer, int partner) {
        const std::string box = pairs ? pairOf(racer, partner) : std::to_string(racer);
        if (racer != partner && std::ranges::count(all, box) == 0) all.push_back(box);
    };
    pay(first, second);
    // With pairs, 2 and 5 in front and 3 as the golden racer, "2-5" is followed by "2-3" and
    // "3-5".
    if (kind == "multiwin" && extra > 0)
        for (const int partner : {first, second}) pay(extra, partner);
    // With pairs and 2 and 5 in front of six racers, this adds "1-2", "2-3", "2-4" and "2-6" to
    // "2-5". With single bets, the box of every racer wins.
    for (int racer = 1; kind == "jokerwin" && racer <= racers(); ++racer) pay(racer, first);
    return all;
}

namespace {

void addAs(AssetList& assets, Asset::Kind kind, const Art& art, Name part = {}) {
    assets.add(kind, named(art.key, part), {double(art.width), double(art.height)});
}

void addEach(AssetList& assets, Asset::Kind kind, const Art& art, int count) {
    assets.addNumbered(kind, art.key, count, {double(art.width), double(art.height)});
}

void addCourse(AssetList& assets, const PondSpec&) {
    using namespace pond;
    for (const Art& art : {bed, ripples, wave, whirlpool, tongue, multiplied, jackpot}) assets.add(art);
    for (const Art& art : {surface, banks}) addEach(assets, Asset::picture, art, backgrounds);
    addEach(assets, Asset::picture, leaf, leaves);
    addEach(assets, Asset::clip, fish, fishKinds);
    addEach(assets, Asset::clip, number, racers);
    for (const Art& art : {fly, freeFrog, freeAll}) addAs(assets, Asset::clip, art);
    for (const Name colour : colours)
        for (const Art& art : {swimming, standing}) addAs(assets, Asset::clip, art, colour);
    for (const Name colour : colours) addAs(assets, Asset::picture, leap, colour);
    for (const Name rare : rareFrogs)
        for (const Art& art : {rareLight, rareFrog, rareBadge}) addAs(assets, Asset::picture, art, rare);
    for (const int multiplier : raceMultipliers) addAs(assets, Asset::picture, times, std::to_string(multiplier));
    for (const Name font : {"frogbet_Num", "frogbonus_Num"}) assets.add(Asset::font, font);
    assets.addNumbered(Asset::sound, music, backgrounds);
    addSounds(assets, {"frog_race", "flies_buzzing", "frog_waterwave", "frog_drop", "frog_goldenfrog", "frog_goldenfrogout"});
}

void addCourse(AssetList& assets, const TrackSpec& spec) {
    using namespace track;
    // These differ from game to game: in "race_horse", the key "bg" becomes "race_horse_bg".
    for (const Art& art : {ground, rail, endpoint}) assets.add({spec.own(art.key), art.width, art.height});
    for (const Art& art : {tote, panel, finish}) assets.add(art);
    for (const Art& art : {gate, golden, joker, pegasus, shadow, trail}) addAs(assets, Asset::clip, art);
    for (const Art& art : {running, rushing}) addEach(assets, Asset::clip, art, racers);
    for (const Art& art : {gateNumber, fallen, tag, portrait}) addEach(assets, Asset::picture, art, racers);
    addEach(assets, Asset::picture, count, 3);
    addEach(assets, Asset::picture, place, 2);
    for (const Name kind : raceKinds) addAs(assets, Asset::picture, kindTitle, kind);
    for (const Name sound : sounds) addSounds(assets, {spec.own(sound)});
}

}  // namespace

void addAssets(AssetList& assets, const RaceSpec& race, const BoardSpec& spec) {
    for (const Box& box : spec.boxes) addAs(assets, Asset::picture, spec.row.winner, box.id);
    for (const Name kind : raceKinds)
        if (kind != "normal") addAs(assets, Asset::picture, spec.row.kind, kind);
    std::visit([&](const auto& course) { addCourse(assets, course); }, race.course);
}

}  // namespace boards
