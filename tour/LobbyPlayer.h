// A player who does in a lobby what several kinds of lobbies have in common, however their pages look.
#pragma once

#include "client/Enviroment.h"
#include "records/skins/BrandSkins.h"
#include "tour/JackpotWatch.h"
#include "tour/LobbyJudge.h"
#include "tour/PopUpPlayer.h"

class LobbyPlayer : public PopUpPlayer {
public:
    explicit LobbyPlayer(Visit& visit) : PopUpPlayer(visit, "lobby") {}

    static constexpr std::string_view gameToPlay = "slot_velmoriad";

protected:
    // What the player does.
    void tapClip(const ClipArt&);
    void tapPicture(std::string_view key);
    void tapLabel(std::string_view key);
    void type(int fieldFromTop, Node& form, const std::string& text);
    void home();
    void closePopUp();
    void enter(std::string_view game);
    void openTablesOf(std::string_view game);

    // What the operator does.
    void refuse(const std::string& action);
    void ignore(const std::string& action);
    // While `meanwhile` runs, each reply to the action takes two seconds.
    void withSlowReplies(std::string_view action, const Fn& meanwhile);
    // Opens a page, which must list nothing until its reply comes.
    void openBeforeReply(std::string_view action, const Fn& open);
    // `ask` sends the request `action`, and is called twice. The server refuses the first request and ignores the
    // second. Each time the player must get a message, and then `usable` must return true.
    void withstand(const std::string& action, const Fn& ask, const std::function<bool()>& usable);

    void mustShow(Money balance) const;
    bool hasPortrait(int number) const;  // whether the lobby shows this portrait as the player's; the first is 0
    bool hasCoin(std::string_view wallet) const {
        return world.shows(std::string("icons/").append(wallet).append("Coin"));
    }
    Json latestPoll() const { return world.server.lastReply(skins.lobbyRequests()->action); }
    void lookAtList(std::string_view wallet, const PagedGrid&);  // the list of games that is open

    // In several of these steps a request is also refused or ignored.
    void topUp(const TouchClip& button);
    void changePassword();                                  // from the open settings
    void fillInPassword(const Fn& confirm);                 // in the open form
    void muteEffects(const SwitchSkin&, const Fn& reopen);  // in the open settings
    void chooseAvatar();  // from the open list; at the end the player has the fourth avatar
    void hearOfTopUp();   // the lobby must report a withdrawal and a top-up, though a poll was lost
    // Enters the lobby twice while its first request fails, and then once more with success.
    void arriveWithout(const Fn& mustBeBuilt);
    void pickTable();
    void leaveTable();
    void returnToTable();
    void pickRoom();

    void turnPage(const PagedGrid&);          // to the second page and back
    void playLiveRoom(const PlatformsSkin&);  // one of the live rooms that are shown
    void playAGame(std::string_view wallet);  // a game that is paid from this wallet
    void backFromGame(Money balance);         // to the lobby, which must show this balance at once

    const Brand& brand = Enviroment::brand();
    const BrandSkins& skins = *brand.skins;
    const LobbyJudge judge{visit};
    const JackpotWatch jackpotWatch{visit};
};
