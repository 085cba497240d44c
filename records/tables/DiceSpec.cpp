/*
 * Names the pictures of thrown faces, puts throws in order and lists the assets of dice tables. A
 * face's asset is named by adding the face to a key. For a throw, the type held by `view` chooses
 * the `addView` that runs; the lists of past throws take their faces or the number of pieces from
 * the table's `DiceSpec`.
 */
#include "records/tables/DiceSpec.h"

#include <algorithm>

#include "records/tables/TableSpec.h"

namespace tables {

// An empty key leaves the face alone as the name. Otherwise `#` becomes the piece's number: key
// "die#_", piece 2 and face "5" give "die2_5".
std::string pictureOf(const ShakerSpec& shaker, int piece, std::string_view face) {
    std::string key(shaker.piece.key);
    return (key.empty() ? key : numbered(key, piece)) + std::string(face);
}

void sortDice(std::vector<std::string>& faces) {
    std::ranges::sort(faces);
    // After sorting, a pair at the end means that the single face is the lowest: 3, 5, 5 becomes
    // 5, 5, 3, while 3, 3, 5 stays. Three equal faces also pass the test, but reversing them
    // changes nothing.
    if (faces.size() == 3 && faces[1] == faces[2]) std::ranges::reverse(faces);
}

namespace {

void addForFaces(AssetList& assets, Asset::Kind kind, const Art& art, const DiceSpec& dice) {
    for (const auto face : dice.faces) assets.add(kind, std::string(art.key) + std::string(face), pictureOf(art).size);
}

void addView(AssetList& assets, const ShakerSpec& shaker, const DiceSpec& dice) {
    assets.add(shaker.plate);
    assets.add(shaker.cover);
    if (shaker.host) addAssets(assets, *shaker.host);
    for (int piece = 1; piece <= dice.pieces; ++piece)
        for (const auto face : dice.faces)
            assets.add(Asset::picture, pictureOf(shaker, piece, face), pictureOf(shaker.piece).size);
    assets.addNumbered(Asset::sound, "shake_0#", shakeSounds);
    assets.add(Asset::sound, "tumble");
    // These voices are named after the bets, which this function doesn't receive; `addAssets` adds
    // them from the table.
    if (shaker.calls == ShakerSpec::twoWinners) return;
    addForFaces(assets, Asset::sound, {faceCall}, dice);
    if (shaker.calls == ShakerSpec::facesAndSize)
        for (const auto* size : {"endSound_small", "endSound_big"}) assets.add(Asset::sound, size);
}

void addView(AssetList& assets, const FanTanSpec& dealer, const DiceSpec& dice) {
    for (const Art& art : {dealer.cloth, dealer.button, dealer.cup, dealer.wand}) assets.add(art);
    addForFaces(assets, Asset::picture, dealer.result, dice);
    addForFaces(assets, Asset::sound, {faceCall}, dice);
    for (const auto* sound : {"scroll", "pour", "cup", "four"}) assets.add(Asset::sound, sound);
}

void addView(AssetList& assets, const TopSpec& top, const DiceSpec& dice) {
    for (const Art& art : {top.dish, top.crown, top.foot}) assets.add(art);
    for (const Art& art : {top.side, top.result}) addForFaces(assets, Asset::picture, art, dice);
    addForFaces(assets, Asset::sound, {faceCall}, dice);
    assets.add(Asset::sound, "spin");
}

}  // namespace

void addAssets(AssetList& assets, const DiceSpec& dice, const TableSpec& table) {
    std::visit([&](const auto& view) { addView(assets, view, dice); }, dice.view);
    if (const auto* shaker = std::get_if<ShakerSpec>(&dice.view); shaker && shaker->calls == ShakerSpec::twoWinners)
        for (const auto& area : areasOf(table)) assets.add(Asset::sound, area);
    if (!dice.crossings) return;
    assets.add(dice.crossings->arrow);
    for (const auto& button : {dice.crossings->left, dice.crossings->right}) addAssets(assets, button);
}

void addAssets(AssetList& assets, const HistoryTraySpec& tray, const TableSpec& table) {
    assets.add(tray.background);
    addAssets(assets, tray.button);
    // `std::get` throws if `show` holds no `DiceSpec`, so this tray can belong only to a dice
    // table.
    addForFaces(assets, Asset::picture, tray.entry, std::get<DiceSpec>(table.show));
}

void addAssets(AssetList& assets, const ParityRoadSpec& road, const TableSpec& table) {
    assets.add(road.tray.background);
    // The bound is included because all coins can be red: four pieces need the five marks "0" to
    // "4".
    for (int red = 0; red <= std::get<DiceSpec>(table.show).pieces; ++red)
        assets.add(Asset::picture, std::to_string(red), pictureOf(road.tray.entry).size);
}

void addAssets(AssetList& assets, const ColumnSpec& column, const TableSpec& table) {
    assets.add(column.frame);
    addForFaces(assets, Asset::picture, column.entry, std::get<DiceSpec>(table.show));
}

}  // namespace tables
