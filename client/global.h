// The session that all screens share: the player, his balance and language, and the functions by which screens reach
// the application shell. Logging in overwrites these values; logging out leaves them.
#pragma once

#include "client/Credit.h"
#include "client/Json.h"

#include <algorithm>
#include <functional>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

class Navigator;
class Theme;
struct downloadParam;
struct GameEntry;

struct Global {
    // fixed before the first screen
    std::string country, serverStatus = "live", version = "5.1.4", brandname;
    std::vector<std::string> topAgent, apiPath;
    std::string privateKeyClient, packAddress;
    std::size_t serverNum = 1;  // the endpoint in use, counted from 1
    std::string sessionKey;

    // the player
    std::string username, notice;
    Credit credit;
    int avatarid = 0, decimal = 0, interval = 0;  // interval: milliseconds from one lobby refresh to the next
    // 0, from a reply without an interval, would flood the server.
    int pollInterval() const { return std::max(1000, interval); }

    // the player's language
    std::string lang, FONT_NAME = "chineseFont";
    Json errorObj;  // error code to message

    std::string currSound;  // the sound that the lobby repeats as its music

    // the application shell
    Navigator* lobbyNav = nullptr;
    const Theme* extendTheme = nullptr;
    std::function<void(bool, std::string)> loadingDisplay = [](bool, const std::string&) {};
    std::function<void(const downloadParam&)> changeScreen = [](const downloadParam&) {};
    // Passes the lobby's news to the open game.
    std::function<void(const std::vector<GameEntry>&)> updateGameInfo = [](const auto&) {};
    std::function<void(std::string_view)> showError = [](std::string_view) {};  // shows the message for an error code
};

inline Global global;

std::string langTranslate(std::string_view key);      // the key itself where the language lacks it
std::string langText(std::string_view key);           // nothing where the language lacks it
std::string translateError(std::string_view error);   // the code itself where the file lacks it
void loadErrors(std::string_view language);           // an unreadable file leaves the texts as they were
std::string shownMoney(std::optional<Money> amount);  // by the brand's and the player's rule

void backToLobby();
void backToLogin();
void refuseLobby();  // after a lobby's first request has failed: back to the login as the player left it

// Starts and stops the lobby's music: `currSound`, which is repeated until it names no sound any more.
void addBgMusicEventListener();
void removeBgMusicEventListener();
