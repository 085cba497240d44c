// The root of all that the client shows. It starts the client, changes screens, and holds the overlay that covers them
// while the client waits for a reply.
#pragma once

#include "client/parameters/downloadParam.h"
#include "engine/display/Node.h"
#include "engine/ui/Navigator.h"

#include <memory>
#include <string>
#include <string_view>
#include <vector>

struct GameEntry;
class FirstLoading;
class loadingScreen;
class Theme;

class Game : public Node {
public:
    Game(std::string_view country, std::string_view serverStatus);
    ~Game() override;

protected:
    void build() override;

private:
    void loadDefaultMedia();
    void loginScreenDisplay();

    void changeScreen(const downloadParam&);
    void preloadDone(const downloadParam&);
    void showPrevious();                   // the screen that the player came from
    void refuse(std::string_view reason);  // shows a message on that screen

    void loadingDisplay(bool on, const std::string& text);
    void updateGameInfo(const std::vector<GameEntry>&);

    std::unique_ptr<Theme> theme;
    Navigator* navigator = nullptr;
    loadingScreen* loadingMC = nullptr;
    std::string previousScreen;  // the screen shown when preloading began
};
