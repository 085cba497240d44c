// The five languages of the login: flags, buttons and the closed picker.
#pragma once

#include "media/lobby/BrandLook.h"

namespace art {

enum class Language { english, chinese, vietnamese, indonesian, thai };
constexpr Language languages[] = {Language::english, Language::chinese, Language::vietnamese, Language::indonesian,
                                  Language::thai};

void languageFlag(cairo_t* c, Language language, Size size);
void languageButton(cairo_t* c, const BrandLook& brand, Language language, bool chosen, Size size);
void languagePicker(cairo_t* c, const BrandLook& brand, Language language, Size size);

}  // namespace art
