// The session that all screens share: the player, his balance and language, and the functions by which screens reach
// the application shell. Logging in overwrites the player's values. Logging out clears only the session key.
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
    // The brand and its server. All but `serverNum` and `sessionKey` are fixed before the first screen. `country` is
    // the brand's id, and `serverStatus` "live", "staging" or "sandbox".
    std::string country, serverStatus = "live", version = "5.1.4", brandname;
    std::vector<std::string> topAgent, apiPath;
    std::string privateKeyClient, packAddress;
    std::size_t serverNum = 1;  // the endpoint in use, counted from 1
    std::string sessionKey;

    // the player
    std::string username, notice;
    Credit credit;
    int avatarid = 0, decimal = 0, interval = 0;  // interval: milliseconds from one lobby refresh to the next
    // At least 1000: if the server has stated no interval, `interval` is 0, and polls would flood the server.
    int pollInterval() const { return std::max(1000, interval); }

    // the player's language
    std::string lang, FONT_NAME = "chineseFont";
    Json errorObj;  // error code to message

    // The name of a sound for `addBgMusicEventListener`. It is always empty, since no lobby has such a sound.
    std::string currSound;

    // the application shell
    Navigator* lobbyNav = nullptr;
    const Theme* extendTheme = nullptr;
    std::function<void(bool, std::string)> loadingDisplay = [](bool, const std::string&) {};
    // Adds a back button to `loadingDisplay`, which appears after some seconds and calls the given function.
    std::function<void(std::function<void()>)> letGoBack = [](const auto&) {};
    std::function<void(const downloadParam&)> changeScreen = [](const downloadParam&) {};
    // Passes the lobby's news to the open game.
    std::function<void(const std::vector<GameEntry>&)> updateGameInfo = [](const auto&) {};
    std::function<void(std::string_view)> showError = [](std::string_view) {};  // shows the message for an error code
};

inline Global global;

std::string langTranslate(std::string_view key);      // returns the key if the language has no such text
std::string langText(std::string_view key);           // returns nothing if the language has no such text
std::string translateError(std::string_view error);   // returns the code if the loaded file has no such text
void loadErrors(std::string_view language);           // if the file can't be read, the earlier texts stay
std::string shownMoney(std::optional<Money> amount);  // with the decimal places of the brand or the player

void backToLobby();
void backToLogin();
void refuseLobby();  // removes a lobby whose first request has failed, and shows the login screen as the player left it

// Start and stop the sound that `currSound` names, which would be repeated until it is stopped. As long as no lobby
// sets a name, nothing is heard. The lobby's music is played by `LobbyUtil`.
void addBgMusicEventListener();
void removeBgMusicEventListener();
