// The five languages of the login: flags, buttons and the closed picker.
#pragma once

#include "media/lobby/Brand.h"

namespace lobby {

using namespace art;

enum class Language { english, chinese, vietnamese, indonesian, thai };
constexpr Language languages[] = {Language::english, Language::chinese, Language::vietnamese, Language::indonesian,
        Language::thai};

Layer languageFlag(Language language, Size size = {46, 34});
Layer languageButton(const Brand& brand, Language language, bool chosen, Size size = {56, 55});
Layer languagePicker(const Brand& brand, Language language, Size size = {300, 55});

}  // namespace lobby
