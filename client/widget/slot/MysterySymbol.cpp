/*
 * Takes the bonus symbol out of the server's data and stages it. Before the free games, `announce`
 * plays the parts of a scene and then `scroll`, all on the scene's own clock, so that they end
 * when the scene is disposed. `showOnBar` marks the symbol on the reels and keeps it in
 * `currentSymbol`, which `expand` falls back on during the free games.
 */
#include "client/widget/slot/MysterySymbol.h"

#include "client/assets.h"
#include "client/widget/slot/parts.h"
#include "engine/display/Clip.h"

#include <algorithm>

namespace {

constexpr double scrollSeconds = 3 + 20.0 / ticksPerSecond, scrollRestSeconds = 2;
constexpr double mysteryCellSeconds = 0.2, mysteryLineSeconds = 0.5;

// The server sends the symbols as a list, or as an object with their places as keys.
std::vector<std::string> scrollCodes(const Json& data) {
    std::vector<std::string> codes;
    // Data that is neither a list nor an object gives no codes, and so no scroll. An object is
    // read by the keys "0", "1" and so on, whatever their order.
    for (std::size_t place = 0; data.is_structured() && place < data.size(); ++place)
        codes.push_back(textOf(data.is_array() ? data[place] : field(data, std::to_string(place))));
    return codes;
}

}  // namespace

Mystery decodeMystery(const Json& entry, slots::DrawResult& result) {
    const Json& data = field(entry, "bonusdata");
    Mystery mystery{textOf(field(data, "bonus_symbol")), {}, {}};

    // The scroll isn't shown if it would stop on another symbol than the one that pays.
    auto codes = scrollCodes(field(data, "bonus_reelset"));
    const auto place = numberOf(field(data, "bonus_position"));
    // With the codes A, K, Q and the symbol K, place 1 gives a scroll, while place 2 (another
    // symbol) or 3 (past the end) gives none.
    if (place >= 0 && place < std::ssize(codes) && codes[std::size_t(place)] == mystery.symbol)
        mystery.scroll = {std::make_shared<const std::vector<std::string>>(std::move(codes)), int(place)};

    // A negative line marks the expansion. The first such win is kept in `mystery`, then all of
    // them leave the result, so that they aren't shown as wins of a line or of scatters.
    const auto expands = [](const slots::Win& win) { return win.line < 0; };
    if (const auto found = std::ranges::find_if(result.wins, expands); found != result.wins.end())
        mystery.expansion = *found;
    std::erase_if(result.wins, expands);
    return mystery;
}

const slots::Symbol* MysterySymbol::findSymbol(Name code) const {
    const auto found = std::ranges::find(field.spec.symbols, code, &slots::Symbol::code);
    return found == field.spec.symbols.end() ? nullptr : &*found;
}

// ---- before the free games

void MysterySymbol::playScatterClips() {
    const slots::DrawResult& result = *field.round.shown;
    const auto& look = spec.trigger;
    if (look.clip.empty()) return;
    const Area size{0, 0, field.spec.reel.cell.width, field.spec.reel.cell.height};
    for (const slots::Cell cell : field.frames.markedCells()) {
        // Marked cells with another symbol are skipped, and so are those for which no frame comes
        // back.
        Node* frame = result.at(cell) == field.spec.scatterCode ? field.frames.replaceClip(cell, {}, 1) : nullptr;
        if (!frame) continue;
        Clip& clip = put(*frame, ClipArt{look.clip, Media::Game, look.rate}, size, frame->scope().clock());
        clip.loops(false);
        if (look.then.empty()) continue;
        // The second clip is put in before the first is disposed, so that the cell isn't bare
        // between them.
        clip.complete.connect(clip.scope(), [&clip, &look, frame, size] {
            put(*frame, ClipArt{look.then, Media::Game, look.thenRate}, size, frame->scope().clock());
            clip.dispose();
        });
    }
}

void MysterySymbol::announce(const Mystery& mystery, Node* below, Done done) {
    field.wins.halt();
    field.lines.clear();
    field.cues.cue(slots::Event::intro);
    auto& scene = field.screen.add(std::make_unique<Node>(), below);
    scene.touchable(false);
    // Nodes made later lie on top, so the window is made either before the parts or after them.
    Node* window = spec.scroll.behind ? &scene.make<Node>() : nullptr;
    for (const slots::MysteryPart& act : spec.parts) show(act, scene);
    if (!window) window = &scene.make<Node>();

    const auto over = [&scene, done = std::move(done)] {
        scene.dispose();
        done();
    };
    // The column is copied, because `mystery` may be gone when the timer fires. Without a column,
    // the scene still stays for `from` seconds.
    scene.scope().clock().after(spec.scroll.from, [this, window, over, column = mystery.scroll] {
        column ? scroll(*column, *window, over) : over();
    });
}

void MysterySymbol::show(const slots::MysteryPart& act, Node& scene) {
    auto& node = scene.make<Node>();
    node.at(act.place.x, act.place.y);
    Clock& clock = scene.scope().clock();
    const auto appear = [&act, &node, &clock] {
        const Area size{0, 0, act.place.width, act.place.height};
        if (act.rate > 0)
            put(node, ClipArt{act.art.key, Media::Game, act.rate}, size, clock).loops(false);
        else
            put(node, {act.art.key, Media::Game}, size);
        playEffect(act.sound);
        node.alpha(act.fades ? 0 : 1);
        if (act.seconds == 0) return;
        clock.tween(node, act.seconds,
                    {{Property::x, act.place.x + act.by.x},
                     {Property::y, act.place.y + act.by.y},
                     {Property::alpha, 1},
                     {Property::scaleX, act.scale},
                     {Property::scaleY, act.scale}},
                    {.delay = act.waits});
    };
    clock.after(act.from, appear);
    // With 0, the part stays until `announce` disposes the scene.
    if (act.until > 0) clock.after(act.until, [&node] { node.visible(false); });
}

void MysterySymbol::scroll(slots::Column chosen, Node& into, Done done) {
    const auto& look = spec.scroll;
    const int above = look.rows / 2, length = int(chosen.ring->size());
    // Moves the top back so that the chosen symbol stops in the middle row; adding `length` keeps
    // the result from going below 0. With 5 rows, a ring of 10 and place 1, the top becomes 9, and
    // the rows show 9, 0, 1, 2, 3.
    chosen.top = (chosen.top - above + length) % length;

    // Shifted up by the same number of rows, so `look.at` is where the chosen symbol comes to
    // rest.
    into.at(look.at.x, look.at.y - above * look.cell.height);
    putArt(into, look.back, {});
    auto& reel = into.make<StripReel>(scrollReel, look.rows, field.reels.symbols(), slots::Column{chosen.ring, 0});
    Clock& clock = into.scope().clock();
    playEffect(look.loopSound, endless);
    reel.spinReel();
    reel.spinStop(
        chosen, scrollSeconds, [] {},
        [this, &clock, done = std::move(done)] {
            // The loop sound has no end of its own. This call silences other effects, too, so the
            // rest sound has to start after it.
            assets.soundManager.stopAllSfx();
            playEffect(spec.scroll.restSound);
            clock.after(scrollRestSeconds, done);
        });
    // Moves the reel on once per tick, for as long as the scene's clock runs.
    clock.after(
        1.0 / ticksPerSecond, [&reel] { reel.spinning(); }, 0);
}

Image* MysterySymbol::showOnBar(const std::string& symbol, Node& bar) {
    if (barPicture) barPicture->dispose();
    barPicture = &bar.make<Node>();
    // An unknown code makes this null; the bar then gets an empty node, and the caller gets no
    // picture.
    currentSymbol = findSymbol(symbol);
    field.reels.mark(symbol, assets.gameAssetsManager.texture(spec.mark));
    if (!currentSymbol) return nullptr;
    Image& pays = putArt(*barPicture, {spec.paysOf(symbol), spec.pays.width, spec.pays.height}, spec.paysAt);
    if (spec.symbolAt.width > 0) put(*barPicture, {currentSymbol->picture, Media::Game}, spec.symbolAt);
    return &pays;
}

// Without this call, the next `showOnBar` would dispose a node that is already gone.
// `currentSymbol` keeps its value.
void MysterySymbol::forget() {
    barPicture = nullptr;  // the bar of free games disposes this node
    field.reels.mark({}, {});
}

// ---- during the free games

// Returns the pitch of a sound that is played for each cell or line. It rises from step to step, up to one octave.
static SoundVariation climbed(int step, int steps) {
    constexpr double tones[] = {1, 9 / 8., 5 / 4., 3 / 2., 5 / 3., 2};
    // Whole-number division picks the tone, so `step` must lie between 0 and `steps`. Of 15 steps,
    // the first two give 1, the third gives 9/8, and the last gives 2.
    return {.pitch = tones[5 * step / steps]};
}

void MysterySymbol::expand(const slots::Win& win, Done done) {
    // The win's own symbol comes first. If neither is known, `done` is called at once and nothing
    // is drawn.
    const slots::Symbol* kind = findSymbol(win.symbol);
    if (!kind) kind = currentSymbol;
    if (!kind) return done();
    field.wins.halt();
    field.wins.showOnly({.line = win.line, .amount = win.amount});

    Clock& clock = field.round.clock;
    // The whole show is scheduled in advance, with `due` as the running time. With 3 won cells, 3
    // rows and 10 lines, 9 cells open from 0.2 to 1.8 seconds, the lines follow from 2.0 to 6.5,
    // and `done` comes at 7.0.
    double due = 0;
    const int cells = int(win.cells.size()) * field.spec.grid.rows;
    int opened = 0;
    for (const slots::Cell& won : win.cells)
        for (int row = 1; row <= field.spec.grid.rows; ++row)
            clock.after(due += mysteryCellSeconds,
                        [this, kind, cell = slots::Cell{won.column, row}, variation = climbed(++opened, cells)] {
                            const auto [width, height] = field.spec.reel.cell;
                            put(field.frames.replace(cell, *kind), {spec.mark, Media::Game}, {0, 0, width, height});
                            playEffect(spec.cellSound, 1, variation);
                        });

    due += mysteryCellSeconds;
    for (int line = 1; line <= field.spec.lines.count; ++line, due += mysteryLineSeconds)
        clock.after(due, [this, line] {
            // Hides the line before, so that one line is seen at a time.
            field.lines.clear();
            field.lines.showWon(line);
            playEffect(spec.lineSound, 1, climbed(line, field.spec.lines.count));
        });
    clock.after(due, std::move(done));
}
