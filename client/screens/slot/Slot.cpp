#include "client/screens/slot/Slot.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/widget/messages.h"
#include "client/widget/slot/parts.h"
#include "engine/display/Stage.h"

#include <algorithm>

using slots::Event;
using slots::Role;

namespace {

constexpr Spot playArea{0, 70};  // below the header

}  // namespace

Slot::Slot(const slots::SlotSpec& spec) : AllGame("init" + std::string(spec.module), spec.module), spec(spec) {}

void Slot::gameStart(const Json& reply) {
    auto opened = slots::decodeTable(reply, spec);
    if (!opened) return backToLobby();
    table = std::move(*opened);

    buildScene();
    if (jackpotHandlerClass) jackpotHandlerClass->setJackpotAmt(field(reply, "jackpot"));
    connectButtons();
    showStake();
    bar->win(0);
    enter(Phase::idle);
}

void Slot::buildScene() {
    Node* linePictures = nullptr;
    for (const auto& [role, art, at] : spec.scene) switch (role) {
            case Role::back:
                bg = &putArt(*this, art, playArea);
                break;
            case Role::freeBack:
                bg2 = &putArt(*this, art, playArea);
                break;
            case Role::reels:
                reels = &make<ReelBoard>(spec, table.window);
                break;
            case Role::lines:
                linePictures = &make<Node>();
                break;
            case Role::boxes:
                lines = std::make_unique<LineBoard>(spec, *linePictures, make<Node>());
                break;
            case Role::frames:
                frames = &make<WinFrames>(spec, *reels);
                break;
            case Role::logo:
                logo = &putArt(*this, art, at);
                break;
            case Role::grand:
                jackpotHandlerClass = std::make_unique<jackpotManager>(spec.meters, make<Node>());
                break;
            default:
                break;  // a further meter, or a part of the bar
        }
    if (bg2) bg2->visible(false);
    bar = &make<ControlBar>(spec);
    payLineBox = &make<PayLineBox>(spec.payLineY);
    gameGuide = &make<GuidePager>(spec.guide);
    gameGuide->y(playArea.y);
}

void Slot::connectButtons() {
    const auto on = [&](Buttons& button, auto act) { button.tapped.connect(scope(), act); };
    const auto clicked = [this](auto act) {
        return [this, act] {
            cue(Event::click);
            (this->*act)();
        };
    };
    on(bar->button(Role::lineMinus), [this] { linesBy(-1); });
    on(bar->button(Role::linePlus), [this] { linesBy(1); });
    on(bar->button(Role::betMinus), [this] { stakeBy(-1); });
    on(bar->button(Role::betPlus), [this] { stakeBy(1); });
    on(bar->button(Role::spin), clicked(&Slot::spinBtnHandler));
    on(bar->button(Role::automatic), clicked(&Slot::autoSpinHandler));
    on(bar->gamble(), clicked(&Slot::gambleBtnHandler));

    // The space key does what a finger on SPIN would do, and nothing where that can't reach it.
    stage()->keyPressed.connect(scope(), [this](const KeyPress& press) {
        if (press.key == Key::space && stage()) stage()->tap(bar->button(Role::spin));
    });
}

void Slot::guideDisplay() {
    const bool open = !gameGuide->visible();
    gameGuide->visible(open);
    if (open) gameGuide->raise();
    if (spec.guide.music.empty()) return;
    if (open)
        assets.soundManager.playBgMusic(assets.gameAssetsManager, spec.guide.music, SoundOf::game, 0, 0, endless);
    else
        assets.soundManager.stopBgMusic(spec.guide.music);
}

void Slot::updateGameInfo(const Json& onlineUsers, const Json& jackpot) {
    if (follows && state.phase == Phase::idle) header->setCredit(global.credit);
    header->setOnlineUserInfo(onlineUsers);
    if (jackpotHandlerClass) jackpotHandlerClass->setGrandJackpot(jackpot);
}

// ---- stakes

void Slot::linesBy(int step) {
    table.lines = (table.lines - 1 + step + spec.lines.count) % spec.lines.count + 1;
    lines->pick(table.lines);
    showStake();
    cue(step > 0 ? Event::lineUp : Event::lineDown, table.lines);
}

void Slot::stakeBy(int step) {
    cue(Event::click);
    const auto count = table.stakes.size();
    table.stake = (table.stake + count + std::size_t(step)) % count;
    showStake();
}

void Slot::showStake() {
    bar->lines(table.lines);
    bar->bet(table.stakes[table.stake], totalBet());
}

// ---- spins

void Slot::Round::begin() {
    scope.renew();
    queue.renew();
    draw = {};
    shown = &draw;
    awarded = played = 0;
    total = 0;
}

void Slot::enter(Phase phase) {
    state.phase = phase;
    waiting.renew();
    const Controls controls = controlsOf(state, spec.controls);
    bar->apply(controls);
    controls.back ? header->enableBackBtn() : header->disableBackBtn();
}

void Slot::spinBtnHandler() {
    if (state.phase == Phase::landing) {
        state.stopSpent = true;
        enter(Phase::landing);
        return reels->instanceSpinStop();
    }
    state.offered = false;
    spinHandler();
}

void Slot::autoSpinHandler() {
    const Phase phase = state.phase;
    if (state.mode == Mode::manual) {
        state.mode = Mode::automatic;
        if (phase == Phase::idle || phase == Phase::passing) return spinHandler();
        state.stopSpent = phase == Phase::landing;
    } else {
        state.mode = Mode::manual;
        if (phase == Phase::passing || phase == Phase::pausing) return enter(Phase::idle);
        state.autoSpent = true;
    }
    enter(phase);
}

void Slot::spinHandler() {
    if (state.phase != Phase::idle && state.phase != Phase::passing && state.phase != Phase::pausing) return;
    header->setCredit(global.credit);
    bar->win(0);
    if (header->getCredit() < totalBet()) {
        state.mode = Mode::manual;
        restartGame();
        return showMessage(langText("error"), langText("insufficientfunds"));
    }
    header->setCredit(header->getCredit() - totalBet());
    follows = false;
    state.offered = state.stopSpent = state.autoSpent = false;
    round.begin();
    startReels(Event::spin);
    enter(Phase::drawing);
    apiManager(round.scope)
        .callAPI("slot", "drawslot", [this](const Json& reply) { drawReceive(reply); },
                 {{"gameid", gameID},
                  {"betline", table.lines},
                  {"betstake", table.stakes[table.stake]},
                  {"bettotal", totalBet()}});
}

void Slot::startReels(Event event) {
    showing.renew();
    payLineBox->visible(false);
    frames->sweep();
    lines->clear(table.lines, event == Event::freeSpin);
    std::vector<int> turning;
    for (int column = 1; column <= int(table.window.size()); ++column)
        if (spec.free.wildReelsTurn || !covered(column)) turning.push_back(column);
    reels->spinReels(turning);
    cue(event);
}

void Slot::drawReceive(const Json& reply) {
    slots::DrawReply received = slots::decodeDraw(reply, spec, table);
    if (received.balance) global.credit = *received.balance;
    if (!received.draw) return drawFailed(received.balance.has_value());
    round.draw = std::move(*received.draw);
    enter(Phase::landing);
    land(round.draw, [this] { reelsCallBack(); });
}

void Slot::drawFailed(bool balanceKnown) {
    reels->stopReels();
    cue(Event::drawFailed);
    if (balanceKnown || spec.controls.stakeBack) header->setCredit(global.credit);
    follows = !balanceKnown;  // then only the lobby's next poll tells whether the stake was taken
    state.mode = Mode::manual;
    enter(Phase::idle);
}

bool Slot::covered(int column) const {
    const auto& wild = spec.free.wildReels;
    return round.played > 0 && !wild.empty() &&
           std::ranges::count(wild[std::size_t(round.played - 1) % wild.size()], column) > 0;
}

// When each column lands. Those after two scatters keep turning, each longer than the one before.
std::vector<ReelBoard::Stop> Slot::stopPlan(const slots::DrawResult& result) const {
    std::vector<ReelBoard::Stop> plan;
    int scatters = 0, slowed = 0;
    for (int column = 1; column <= int(result.window.size()); ++column) {
        const auto& shown = result.window[std::size_t(column - 1)];
        const bool suspense = !spec.reel.slowedBy.empty() && scatters >= 2, hidden = covered(column);
        double due = spec.reel.first + spec.reel.step * (column - 1);
        if (suspense) due += spec.reel.suspense * ++slowed;
        if (!hidden || spec.free.wildReelsTurn) plan.push_back({column, shown, due, scatters, hidden, suspense});
        if (!hidden) scatters += scattersIn(shown);
    }
    return plan;
}

void Slot::land(const slots::DrawResult& result, Done landed) {
    reels->spinStop(stopPlan(result), round.queue.once(std::move(landed)));
}

void Slot::reelsCallBack() {
    cue(Event::landed);
    enter(Phase::busy);
    present(round.draw, [this] {
        if (round.draw.wins.empty()) follows = true;
        restartGame();
    });
}

void Slot::restartGame() {
    state.stopSpent = state.autoSpent = false;
    if (state.mode == Mode::manual) return enter(Phase::idle);
    enter(Phase::pausing);
    waiting.motion().after(spec.pause, [this] { spinHandler(); });
}

// ---- sounds

void Slot::cue(Event event, int number) {
    SoundManager& sounds = assets.soundManager;
    for (const slots::Cue& cue : spec.cues) {
        if (cue.event != event) continue;
        const bool all = cue.stop == slots::Stop::everything;
        if (all || cue.stop == slots::Stop::loops || cue.stop == slots::Stop::effects) sounds.stopAllDiffLoopSound();
        if (all || cue.stop == slots::Stop::effects) sounds.stopAllSfx();
        if (all || cue.stop == slots::Stop::music) sounds.stopAllBgMusic();

        const std::string name = numbered(cue.sound, number);
        const AssetManager& from = assets.of(cue.from);
        const int times = cue.times == slots::forever ? endless : cue.times;
        if (cue.stop == slots::Stop::itself)
            sounds.stopBgMusic(name);
        else if (cue.music)
            sounds.playBgMusic(from, name, SoundOf::game, 0, 0, times);
        else if (!cue.then.empty())
            sounds.loopDiffSound(from, SoundKind::sfx, {{name, std::string(cue.then)}, {1, endless}}, name);
        else if (!name.empty())
            sounds.playSfx(from, name, SoundOf::game, 0, 0, times);
    }
}
