// The login screen of every brand. It restores the language, shows a form, and repeats a remembered login.
#pragma once

#include "client/Json.h"
#include "client/Screen.h"
#include "records/skins/LoginSkin.h"

#include <string>

class Button;
class Picker;
class TextInput;

class Login : public Screen {
public:
    explicit Login(const LoginSkin&);

protected:
    void build() override;

private:
    // The data of a login. They are remembered once the login has succeeded.
    struct LoginInfo {
        std::string type, username, password, mac, suffix, lang;  // password: its SHA-1
        Json agency = Json::array();
    };

    int restoreLanguage();  // returns the language's row in the picker
    void buildForm(int row);
    void buildPicker(int row);
    void chooseLanguage(std::string_view language);
    void languageChange();

    bool autoLogin();
    void loginHandler();
    void loginToServer(LoginInfo);
    void remember(const LoginInfo&);

    // Sends a login from the form, a remembered login, or a session that another application has handed over.
    void ask(std::string_view action, Json fields, std::function<void()> accepted);
    void readPlayer(const Json& reply);
    void openLaunchArgument(const std::string& launchArgument);
    void readLink(std::string_view query);

    const LoginSkin& skin;
    Scope attemptScope;
    TextInput *usernameInput = nullptr, *passwordInput = nullptr;
    Button* loginBtn = nullptr;
    Picker* languageList = nullptr;
};
