#include "client/screens/Login.h"

#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/manager/signature.h"
#include "client/parameters/downloadParam.h"
#include "client/parameters/ExtraInfo.h"
#include "client/parameters/lobbyInfo.h"
#include "client/widget/put.h"
#include "engine/device/Device.h"
#include "engine/display/Stage.h"
#include "engine/storage/Store.h"
#include "engine/ui/Button.h"
#include "engine/ui/Navigator.h"
#include "engine/ui/Picker.h"
#include "engine/ui/PopUps.h"
#include "engine/ui/TextInput.h"
#include "records/skins/styles.h"
#include "records/split.h"

#include <algorithm>

namespace {

// In ms. If the server states an interval above `longestInterval`, the client uses `usualInterval`. Otherwise the lobby
// would hardly ever update the balance.
constexpr Money longestInterval = 600'000, usualInterval = 30'000;
// The longest session key; every request carries the key, and the server refuses long requests.
constexpr std::size_t longestSession = 4096;

Store& localData() { return Store::named("localData"); }

void place(Control& control, const Area& area) {
    control.size(area.width, area.height);
    control.at(area.x, area.y);
}

// The text after the first "://", up to the next one or to the end.
std::optional<std::string_view> afterScheme(std::string_view argument) {
    constexpr std::string_view mark = "://";
    const auto scheme = argument.find(mark);
    if (scheme == argument.npos) return std::nullopt;
    argument.remove_prefix(scheme + mark.size());
    return argument.substr(0, argument.find(mark));
}

// The pairs in a launch argument: "key=value&key=value".
std::optional<std::string_view> queryOf(std::string_view argument, Launch form) {
    return form == Launch::Query ? argument : afterScheme(argument);
}

// A link without a session ends neither a game nor a login.
bool handsOverSession(std::string_view argument, Launch form) {
    constexpr std::string_view key = "sessionKey=";
    return std::ranges::any_of(split(queryOf(argument, form).value_or(""), '&'), [key](std::string_view pair) {
        return pair.starts_with(key) && pair.size() > key.size();
    });
}

class LangItemRender : public Picker::ItemRow {
public:
    explicit LangItemRender(const LoginSkin& skin) : skin(skin), line(put(*this, Placed{skin.separator})) {}

protected:
    void show(const std::shared_ptr<Picker::Item>& item) override {
        label(item->text);
        icon(item->icon);
        const auto row = std::ranges::find(skin.rows, item->id, [](const PickerRow& r) { return r.language->code; });
        line.visible(skin.rows.size() == 1 || &*row != &skin.rows.back());
    }

    void layOut() override {
        ListRow::layOut();
        constexpr double inset = 20;
        line.width(box().width - 2 * inset);
        line.at(inset, box().height - line.height());
    }

private:
    const LoginSkin& skin;
    Image& line;
};

}  // namespace

Login::Login(const LoginSkin& skin) : skin(skin) {}

void Login::build() {
    const int row = restoreLanguage();
    // If another application is about to hand over a session, a login now would end that session.
    const auto& link = device::pendingLaunch();
    const bool handedOver = skin.launch != Launch::None && link && handsOverSession(*link, skin.launch);
    const bool pending = skin.autoLogin && !handedOver && autoLogin();
    buildForm(pending ? row : Enviroment::defaultFontHandler());
    if (skin.launch != Launch::None)
        device::onLaunch(scope(), [this](const std::string& argument) { openLaunchArgument(argument); });
}

int Login::restoreLanguage() {
    global.lang = localData().text("lang").value_or(std::string(skin.rows.empty() ? Enviroment::brand().lang : "eng"));
    global.FONT_NAME = localData().text("fontName").value_or(global.FONT_NAME);
    return int(localData().number("index").value_or(0));
}

void Login::buildForm(int row) {
    put(*this, skin.background, {0, 0, Stage::size.width, Stage::size.height});
    Node& logo = put(*this, skin.logo, skin.logoAt, scope().clock());
    put(*this, skin.box, skin.boxAt);
    if (skin.logoOverBox) logo.raise();

    usernameInput = &make<TextInput>(langTranslate("username"));
    usernameInput->allowed("0-9a-zA-Z@._-");
    if (skin.prefillUser) usernameInput->text(localData().text("username").value_or(""));
    passwordInput = &make<TextInput>(langTranslate("password"));
    passwordInput->masked(true);
    for (const auto& [input, area] : {std::pair{usernameInput, &skin.user}, {passwordInput, &skin.password}}) {
        input->addStyleName(styles::LOGIN_TEXT_INPUT);
        place(*input, *area);
        input->entered.connect(scope(), [this] { loginHandler(); });
    }

    loginBtn = &make<Button>(skin.buttonHasWords ? "" : langTranslate("login"));
    if (skin.ownButton) {
        loginBtn->themed(false);
        loginBtn->look().up = skinOf(skin.ownButton);
    } else {
        loginBtn->addStyleName(std::string(skin.buttonStyle));
    }
    loginBtn->look().mayEndOutside = true;
    place(*loginBtn, skin.button);
    loginBtn->tapped.connect(scope(), [this] { loginHandler(); });
    if (!skin.rows.empty()) buildPicker(row);
}

void Login::buildPicker(int row) {
    std::vector<Picker::Item> rows;
    for (const PickerRow& entry : skin.rows)
        rows.push_back({std::string(entry.language->name), texture(entry.flag), std::string(entry.language->code)});
    // The picker gets its style before it joins the stage. Otherwise it would first get the plain style, whose pictures
    // are in the lobby's pack.
    auto picker = std::make_unique<Picker>();
    picker->addStyleName(styles::LANG_PICKER_LIST);
    languageList = &add(std::move(picker));
    languageList->makeRowsWith([this] { return std::make_unique<LangItemRender>(skin); });
    languageList->look().iconInset = 20;
    languageList->look().iconGap = 0;
    languageList->look().veils = true;
    languageList->items(std::move(rows));
    languageList->select(std::clamp(row, 0, int(skin.rows.size()) - 1));
    place(*languageList, skin.picker);
    languageList->changed.connect(scope(), [this] { languageChange(); });
}

// An unknown language is replaced by the first in the list.
void Login::chooseLanguage(std::string_view code) {
    const auto known = std::ranges::find(skin.rows, code, [](const PickerRow& row) { return row.language->code; });
    languageList->select(known == skin.rows.end() ? 0 : int(known - skin.rows.begin()));
    languageChange();
}

void Login::languageChange() {
    const Language& chosen = *skin.rows[languageList->selected()].language;
    global.lang = chosen.code;
    global.FONT_NAME = chosen.font;

    loginBtn->label(langTranslate("login"));
    usernameInput->prompt(langTranslate("username"));
    passwordInput->prompt(langTranslate("password"));
    for (Control* control : std::initializer_list<Control*>{loginBtn, usernameInput, passwordInput}) control->restyle();
    languageList->renewButton();
}

// Repeats the remembered login. Returns false if there is none.
bool Login::autoLogin() {
    const auto type = localData().text("type"), username = localData().text("username");
    const auto password = type && username ? secrets::get("password") : std::nullopt;
    if (!password) return false;
    Json agency = Json::parse(localData().text("agency").value_or("[]"), nullptr, false);
    loginToServer({.type = *type,
                   .username = *username,
                   .password = *password,
                   .mac = localData().text("mac").value_or(""),
                   .suffix = localData().text("append").value_or(""),
                   .lang = global.lang,
                   .agency = agency.is_array() || agency.is_string() ? std::move(agency) : Json::array()});
    return true;
}

void Login::loginHandler() {
    if (usernameInput->text().empty() || passwordInput->text().empty()) return;
    if (languageList) global.lang = skin.rows[languageList->selected()].language->code;
    loginToServer({.type = std::string(Enviroment::loginPlat()),
                   .username = usernameInput->text(),
                   .password = sha1(passwordInput->text()),
                   .mac = "",
                   .suffix = std::string(Enviroment::appendhandler()),
                   .lang = global.lang,
                   .agency = skin.agency == Agency::Codes ? Json(global.topAgent) : Json("")});
}

void Login::loginToServer(LoginInfo info) {
    Json fields{{"type", info.type},
                {"lang", info.lang},
                {info.type,
                 {{"user", info.username},
                  {"pass", info.password},
                  {"mac", info.mac},
                  {"append", info.suffix},
                  {"agency", info.agency}}}};
    if (skin.agency == Agency::LeftOut) fields[info.type].erase("agency");
    ask("login", std::move(fields), [this, info = std::move(info)] { remember(info); });
}

void Login::ask(std::string_view action, Json fields, std::function<void()> accepted) {
    attemptScope.renew();
    global.loadingDisplay(true, langTranslate("loggingin") + "...");
    // Not guarded by `attemptScope`: another application may begin a new attempt beneath the same BACK.
    global.letGoBack(scope().guard([this] {
        attemptScope.close();
        global.loadingDisplay(false, "");
    }));
    loadErrors(global.lang);
    apiManager(attemptScope)
        .callAPI(
            "lobby", action,
            [this, accepted = std::move(accepted)](const Json& reply) {
                const std::string status = textOf(field(reply, "status"));
                global.loadingDisplay(false, "");
                if (status == "version") return global.loadingDisplay(true, langTranslate("versioninvalid") + "!");
                if (status != "ok") return;

                readPlayer(reply);
                accepted();
                changeTo(Enviroment::brand().lobbyId, PackKind::Lobby, "lobby");
            },
            std::move(fields));
}

void Login::readPlayer(const Json& reply) {
    if (skin.keepsReply) loginResultInfo.response = reply;
    const Money interval = numberOf(field(reply, "interval"));
    global.interval = int(interval > longestInterval ? usualInterval : interval);
    global.credit.update({balanceIn(reply).value_or(0), balanceIn(reply).request});
    global.username = textOf(field(reply, "user", "name"));
    global.avatarid = int(numberOf(field(reply, "user", "avatarid")));
    if (skin.nickname) {
        ExtraInfo::usr_name = global.username;
        global.username = textOf(field(reply, "user", "nickname"), ExtraInfo::usr_name);
    }
    const Json& setting = field(reply, "setting");
    if (setting.is_null()) return;
    if (skin.takesDecimal) global.decimal = int(numberOf(field(setting, "decimal")));
    if (skin.live == LiveFlag::FromReply) lobbyInfo.showLiveC = flagOf(field(setting, "thirdparty_wallet"));
}

void Login::remember(const LoginInfo& info) {
    // Without protected storage there is nothing to log in with next time, so the login isn't remembered at all.
    if (!secrets::set("password", info.password)) return;
    Store& store = localData();
    store.set("type", info.type);
    store.set("username", info.username);
    store.set("mac", info.mac);
    store.set("append", info.suffix);
    if (skin.agency != Agency::LeftOut) store.set("agency", info.agency.dump());
    store.set("lang", global.lang);
    store.set("fontName", global.FONT_NAME);
    if (languageList) store.set("index", languageList->selected());
    store.flush();
}

// Another application hands over a session. If the player is logged in, he is logged out first, and the new login
// screen takes over the session. But if this is his own, he has only opened the client by the same link again, and may
// be in a hand.
void Login::openLaunchArgument(const std::string& argument) {
    const std::string_view query = queryOf(argument, skin.launch).value_or("");
    const bool loggedIn = global.lobbyNav->has(Enviroment::brand().lobbyId);
    const bool formIsOpen = !loggedIn && !global.lobbyNav->has("preloading");
    if (!handsOverSession(argument, skin.launch)) return formIsOpen ? readLink(query) : void();
    if (loggedIn && std::ranges::count(split(query, '&'), "sessionKey=" + global.sessionKey) > 0) return;
    if (!formIsOpen) backToLogin();
    PopUps::of(*global.lobbyNav->stage()).clear();  // the next player would take the last one's messages for hers
    auto* login = dynamic_cast<Login*>(global.lobbyNav->screen(Enviroment::brand().loginId));
    if (!login) return;
    login->readLink(query);
    login->ask("init", {{"lang", global.lang}}, [] {});
}

// `query` is "key=value&key=value". A value ends at a further "=".
void Login::readLink(std::string_view query) {
    for (const std::string_view pair : split(query, '&')) {
        const auto parts = split(pair, '=');
        const std::string_view value = parts.size() > 1 ? parts[1] : "";
        if (parts[0] == "sessionKey") global.sessionKey = value.size() <= longestSession ? value : "";
        if (parts[0] == "lang") chooseLanguage(value);
    }
}
