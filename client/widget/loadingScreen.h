// The views that are shown while the client waits for a reply, or while a pack loads. A player who waits for long may
// go back.
#pragma once

#include "client/parameters/downloadParam.h"
#include "client/widget/downloadAssets.h"
#include "engine/display/Image.h"
#include "engine/text/Text.h"
#include "records/skins/WaitSkin.h"

#include <optional>
#include <string>

constexpr double patience = 5;  // the seconds that a player has to wait before he may go back

// Shown while the client waits for a reply: background, logo and a text.
class loadingScreen : public Node {
public:
    explicit loadingScreen(const WaitSkin&);
    void setLoadingTxt(const std::string&);
    void letGoBack(Fn);

protected:
    void build() override;

private:
    const WaitSkin& skin;
    Text* text = nullptr;
};

// Shown while a pack loads: background, logo, text and progress. Destroying the view cancels the loading.
class preloadingScreen : public Node {
public:
    preloadingScreen(const WaitSkin&, downloadParam);

protected:
    void build() override;

private:
    void buildBoard();
    void showThatItWaits();
    void progress(double part);
    void finish(const std::string& status);

    const WaitSkin& skin;
    downloadParam param;
    Image* fill = nullptr;
    Text *loadingTxt = nullptr, *percent = nullptr;
    Node* stripes = nullptr;
    std::optional<downloadAssets> loader;
};
