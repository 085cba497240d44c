// Data that lobbies, their pop-ups and the in-game headers share.
#pragma once

#include "client/Json.h"

#include <functional>
#include <optional>
#include <string>
#include <string_view>

struct LobbyInfo {
    bool needUpdateLobby = false, multiwallet = false, showLiveC = false;
    std::string gameCat;
    std::string pwdReg = "^([a-zA-Z0-9]{6,12})$";  // what a new password must match

    std::function<void()> updateLobbyCredit = [] {};
    std::function<void()> askNow = [] {};        // asks for news and a newer balance at once, and soon again
    std::function<void()> renewWallets = [] {};  // lets the pop-up of the wallets, if it is open, ask for new balances

    // Sets `pwdReg` from a lobby's reply. If the pattern can't be used, the usual one applies.
    void setPasswordPattern(const std::optional<std::string>&);
    bool allowsPassword(const std::string& newPassword) const;
};

inline LobbyInfo lobbyInfo;

// The reply of the last successful login.
struct LoginResultInfo {
    Json response;
    bool getBoolean(std::string_view key) const;
};

inline LoginResultInfo loginResultInfo;
