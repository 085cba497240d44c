/*
 * Builds two waiting views from the same skin parts. The plain one shows a text that its owner
 * sets, which is possible only once `build` has created it. The one with a bar creates its parts,
 * then the loader, whose reports go to `progress` and whose end goes to `finish`. Its back button
 * leads to `finish` as well, so the callback learns every outcome from the status in the
 * parameter.
 */
#include "client/widget/loadingScreen.h"

#include "client/global.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"

namespace {

void putBackground(Node& into, const WaitSkin& skin) {
    auto& background = put(into, skin.background, {0, 0, Stage::size.width, Stage::size.height});
    background.touchable(true);  // keeps touches from what lies beneath
}

void putLogo(Node& into, const WaitSkin& skin) { put(into, skin.logo, skin.logoAt, into.scope().clock()); }

void putBoard(Node& into, const WaitSkin& skin) {
    if (skin.board) put(into, skin.board, skin.boardAt).alpha(skin.boardAlpha);
}

// The delayed call keeps a reference to `into` and so must not outlive it. That is why it runs on
// the node's own clock.
void putWayBack(Node& into, Fn go) {
    into.scope().clock().after(patience, [&into, go = std::move(go)] {
        putButton(into, {.at = {20, 20}, .themed = {150, 68}, .label = "back"}, go);
    });
}

}  // namespace

loadingScreen::loadingScreen(const WaitSkin& skin) : skin(skin) {}

void loadingScreen::build() {
    putBackground(*this, skin);
    putLogo(*this, skin);
    putBoard(*this, skin);
    // No bar lies beneath this text, so the text has the whole board.
    TextStyle style = styleOf(skin.text);
    style.wrap = true;
    text = &make<Text>("", style, Size{skin.text.at.width, skin.boardAt.height});
    text->at(skin.text.at.x, skin.boardAt.y);
}

void loadingScreen::setLoadingTxt(const std::string& words) { text->text(words); }

void loadingScreen::letGoBack(Fn go) { putWayBack(*this, std::move(go)); }

preloadingScreen::preloadingScreen(const WaitSkin& skin, downloadParam param) : skin(skin), param(std::move(param)) {}

void preloadingScreen::build() {
    if (param.backgroundDisplay) putBackground(*this, skin);
    if (param.backgroundDisplay || skin.logoAlways) putLogo(*this, skin);
    buildBoard();
    // The order matters: this gives the bar its empty width, from which the waiting movement
    // starts. The loader comes after both, because its callbacks use the bar and must be able to
    // end that movement.
    progress(0);
    showThatItWaits();
    loader.emplace(
        scope(), param.pack, [this](double part) { progress(part); },
        [this](bool loaded) { finish(loaded ? "ok" : "fileerror"); });
    // On a slow connection a pack takes minutes.
    putWayBack(*this, [this] {
        // Ends the loading first, so that no "ok" or "fileerror" can follow "left".
        loader.reset();
        finish("left");
    });
}

void preloadingScreen::buildBoard() {
    putBoard(*this, skin);
    loadingTxt = &put(*this, skin.text, langTranslate(skin.doing) + "...");
    // The text exists even when it is hidden, so `progress` can write to it without a check.
    loadingTxt->visible(!skin.barAlone);
    put(*this, skin.track, skin.trackAt);
    fill = &put(*this, skin.fill, skin.fillAt);
    stripes = &make<Node>();
    for (int i = 0; i < skin.stripes; ++i) {
        const auto& [x, y, step, height] = skin.stripesAt;
        put(*stripes, {skin.stripe, {x + i * step, y}}).alpha(skin.stripesAlpha);
    }
    if (skin.percent.at.width > 0) percent = &put(*this, skin.percent, "");
}

// Before the first data come, a piece of the bar moves to and fro, so that the client doesn't look frozen.
void preloadingScreen::showThatItWaits() {
    // With a bar at x 100 and 400 wide, the piece is 100 wide and moves until its x is 400, where
    // it touches the right end at 500.
    const double piece = skin.fillAt.width / 4, right = skin.fillAt.x + skin.fillAt.width;
    scope().clock().tween(*fill, 1, {{Property::x, right - piece}, {Property::width, piece}},
                          {.delay = 0.5, .ease = sineInOut, .repeat = -1, .back = true});
}

void preloadingScreen::progress(double part) {
    if (part > 0) {
        // The waiting movement would go on changing x and width against the lines below. It may
        // have left the bar anywhere, so x is set back too.
        scope().clock().purgeTweens(*fill);
        fill->x(skin.fillAt.x);
    }
    stripes->visible(part > 0);
    // `part` runs from 0 to 1. With an empty width of 20 and a full one of 400, 0.5 gives 20 + 380
    // * 0.5 = 210.
    fill->width(skin.emptyWidth + (skin.fillAt.width - skin.emptyWidth) * part);
    stripes->clipRect(Rect{skin.fillAt.x, skin.trackAt.y, fill->width(), skin.trackAt.height});
    // The figure is cut, not rounded: 0.999 gives 99%, and 100% appears only when `part` reaches
    // 1.
    const std::string figure = std::to_string(int(part * 100)) + "%";
    if (percent) percent->text(figure);
    if (skin.percentInText && part > 0) loadingTxt->text(langTranslate("loading") + "..." + figure);
}

void preloadingScreen::finish(const std::string& status) {
    param.status = status;
    const downloadParam finished = param;  // a copy, since the callback destroys this view
    if (finished.callBack) finished.callBack(finished);
}
