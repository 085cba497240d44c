/*
 * Builds records for races in two layers. raceGame lays out a grid of bet boxes and sets the
 * requests, rows and payout, but leaves the bar empty. trackGame calls it first, then adds the
 * bar, pictures and places that a track needs.
 */
#include "records/boards/usualRaces.h"

#include "records/boards/usualLights.h"

namespace boards {

BoardSpec raceGame(Name id, RaceSpec race, const Box& first, Spot step, int columns) {
    std::vector<Box> boxes;
    for (int i = 0; const std::string& name : race.boxes()) {
        // Each box is a copy of `first`, moved by whole steps: with 3 columns, box 4 (counted from
        // 0) goes one step right and one down. `i` may rise only after x has used it.
        Box& box = boxes.emplace_back(first);
        box.id = box.name = name;
        box.at.x += step.x * (i % columns);
        box.at.y += step.y * (i++ / columns);
    }
    BoardSpec game{
        .id = id,
        .requests = {.module = "race", .init = "initrace", .draw = "drawrace", .last = "lastmatch_race",
                     .needsLast = false},
        .boxes = boxes, .bar = {}, .show = std::move(race)};
    game.panel.backdrop = {};
    game.panel.away = {-960, 0};
    game.row.places = 5;
    game.row.narrow.assign(std::begin(raceKinds), std::end(raceKinds));
    game.row.onBoards = true;
    game.payout = {.win = {.percent = 5, .from = 200, .small = 10}, .then = Payout::waits};
    return game;
}

BoardSpec trackGame(RaceSpec race, const Box& first, Spot step, int columns) {
    // The id must be read before `race` is moved away. std::get throws if the course isn't a
    // TrackSpec.
    const Name id = std::get<TrackSpec>(race.course).game;
    BoardSpec game = raceGame(id, std::move(race), first, step, columns);
    game.bar = themedBar();
    std::erase_if(game.bar.buttons, [](const BoardButton& button) { return button.act == ButtonAct::automatic; });
    game.bar.buttons.front().at.width = 215;  // the chip's button also takes the room of AUTO, which is missing here
    game.panel.ground = {"paddock", Media::Game, {960, 640}};
    game.panel.pictures = {{{"logo", Media::Game, {250, 96}}, {6, 74}}};
    game.panel.meter = meterAt("b", {262, 80});
    game.panel.headerAway = game.panel.away;
    game.panel.boardAway = {0, -570};
    game.panel.lastAway = {0, 570};
    game.row.first = {470, 86};
    game.row.place = {97, 76};
    game.row.winner = {"row/#", 88, 56};
    game.row.kind = {"row/kind_#", 92, 24};
    return game;
}

}  // namespace boards
