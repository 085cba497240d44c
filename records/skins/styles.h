// The names of the styles of controls. All themes use the same names. If a theme lacks a style, the control gets the
// plain style of its kind.
#pragma once

namespace styles {

// Buttons of the games.
inline constexpr char START_BUTTON[] = "startButton", BLUE_BUTTON[] = "blueButton", RED_BUTTON[] = "redButton",
                      DEAL_BUTTON[] = "dealButton", AMBER_BUTTON[] = "amberButton",
                      VIOLET_BUTTON[] = "violetButton", LIT_BUTTON[] = "litButton", CHIP_BUTTON[] = "chipButton", CHIP_BUTTON2[] = "chipButton2",
                      TBLUE_BUTTON[] = "tblueButton", TRED_BUTTON[] = "tredButton", TGREEN_BUTTON[] = "tgreenButton",
                      GREEN_CIRCLE_BUTTON[] = "greenCircleButton", GREY_BUTTON[] = "greyButton";

// Buttons of logins, lobbies and pop-ups.
inline constexpr char GREEN_BUTTON[] = "greenButton", NORMAL_BLUE_BUTTON[] = "normalBlueButton",
                      TRENNIC_BUTTON[] = "bluetrennicButton", WHITE_BUTTON[] = "whiteButton",
                      SETTING_CLOSE_BUTTON[] = "setting_closeButton", ADS_CLOSE_BUTTON[] = "adscloseButton",
                      ADS_NEXT_BUTTON[] = "adsnextButton", LOGOUT_BUTTON[] = "logoutButton",
                      BACK_BUTTON[] = "backButton", FB_BUTTON[] = "fbButton", CLOSE_ICON_BUTTON[] = "close-icon-button",
                      SETTING_ICON_BUTTON[] = "setting-icon-button", WALLET_PICKER_BUTTON[] = "walletPickerButton";

// Text inputs and labels.
inline constexpr char LOGIN_TEXT_INPUT[] = "loginTextInput", PWD_TEXT_INPUT[] = "pwd_text_input",
                      CENTER_USER_NAME_LABEL[] = "center_user_name_label", USER_NAME_LABEL[] = "user_name_label",
                      ID_LABEL[] = "id_label", PWD_TITLE_LABEL[] = "pwd_title_label";

// Lists and their rows.
inline constexpr char GAME_LIST_ITEM_RENDERER[] = "gameListItemRenderer",
                      NO_ITEM_RENDERER[] = "NoItemRenderer", LANG_PICKER_LIST[] = "langPickerList",
                      LANG_BUTTON[] = "langButton", LANG_PICKER_LIST_RENDERER[] = "langPickerListRenderer";

// The parts of a picker without a style of its own.
inline constexpr char PICKER_BUTTON[] = "pickerButton", PICKER_ITEM_RENDERER[] = "pickerItemRenderer";

}  // namespace styles
