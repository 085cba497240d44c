#include "client/widget/slot/games/slot_quenmarel_CashTrain.h"

#include "client/assets.h"
#include "client/widget/put.h"
#include "client/widget/slot/parts.h"
#include "engine/display/Stage.h"
#include "records/slots/games/slot_quenmarel.h"

#include <algorithm>

namespace quenmarel = slots::quenmarel;

namespace {

constexpr double trainSpeed = 3;    // in units per tick
constexpr double trainRunsOn = 40;  // how far the train runs on beyond the stage

Clip& putTrainClip(Node& into, const ClipArt& art) {
    return put(into, art, {0, 0, art.size.width, art.size.height}, into.scope().clock());
}

}  // namespace

slot_quenmarel_CashTrain::slot_quenmarel_CashTrain(const Playfield& field, Done done)
    : field(field),
      done(std::move(done)),
      prizes(make<Node>()),
      train(putTrainClip(make<Node>(), quenmarel::cashTrain)),
      smoke(putTrainClip(*this, quenmarel::trainSmoke)),
      running(scope(), everyTick, 0, [this] { run(); }) {
    touchable(false);
    for (const slots::Prize& prize : field.round.shown->prizes)
        picks.push_back(prize.kind.empty() ? prize.word : prize.kind + "_" + prize.word);
    picks.resize(std::min(picks.size(), std::size_t(field.spec.grid.columns * field.spec.grid.rows)));

    train.y(-quenmarel::trainAboveRow);
    smoke.visible(false);
    smoke.complete.connect(scope(), [this] { smoke.visible(false); });
    addMusic(quenmarel::trainMusic);
    startRow();
    running.start();
}

// Sends the train through the next row. The train's clip lies in a node that moves, and that is mirrored when the train
// runs to the left. The node's origin is the train's rear end.
void slot_quenmarel_CashTrain::startRow() {
    ++row;
    dropped = 0;
    const double length = quenmarel::cashTrain.size.width;
    train.parent()->scaleX(rightwards() ? 1 : -1);
    train.parent()->at(rightwards() ? -length : Stage::size.width + length, field.reels.cell({1, row}).y);
}

void slot_quenmarel_CashTrain::run() {
    Node& rear = *train.parent();
    rear.x(rear.x() + (rightwards() ? trainSpeed : -trainSpeed));
    dropIfDue();
    if (rightwards() ? rear.x() <= Stage::size.width + trainRunsOn : rear.x() >= -trainRunsOn) return;
    if (row * field.spec.grid.columns < std::ssize(picks)) return startRow();
    running.stop();
    assets.soundManager.stopAllBgMusic();
    dispose();
    done();
}

// Leaves the next prize when the train's rear end has passed the middle of the prize's cell. After an empty name the
// train leaves nothing more in this row.
void slot_quenmarel_CashTrain::dropIfDue() {
    const int columns = field.spec.grid.columns;
    const auto next = std::size_t((row - 1) * columns + dropped);
    if (dropped == columns || next >= picks.size() || picks[next].empty()) return;
    const Area cell = field.reels.cell({rightwards() ? dropped + 1 : columns - dropped, row});
    const Point middle{cell.x + cell.width / 2, cell.y + cell.height / 2};
    if (const double rear = train.parent()->x(); rightwards() ? rear <= middle.x : rear >= middle.x) return;

    ++dropped;
    if (std::ranges::count(quenmarel::freights, picks[next], &quenmarel::Freight::picture) > 0)
        putArt(prizes, {picks[next], int(cell.width), int(cell.height)}, {cell.x, cell.y});
    smoke.at(middle.x - quenmarel::trainSmoke.size.width / 2, middle.y - quenmarel::trainSmoke.size.height / 2);
    smoke.frame(0);
    smoke.visible(true);
    playEffect(quenmarel::trainDropSound);
}
